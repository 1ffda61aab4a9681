/*
 * Shows a flex container with twelve numbered boxes, its layout props set from the panel.
 */
import { StyleSheet } from 'react-native';
import { Flex, Text } from '#/components/base';
import { colors, defaultTheme } from '#/components/theme';
import { choice, slider, storiesOf } from '#/storybook/runtime';

/**
 * For lines of boxes, so a choice here shows only once the boxes wrap. At 60 wide, twelve of them
 * need 720 before any gap.
 */
const lines = ['center', 'flex-end', 'flex-start', 'space-around', 'space-between', 'stretch'] as const;
const places = ['center', 'flex-end', 'flex-start', 'space-around', 'space-between', 'space-evenly'] as const;
/**
 * Shared by gap, margin and padding, which each get the 11 whole steps from 0 to 10.
 */
const steps = { min: 0, max: 10, step: 1 };

storiesOf('Base').add('Flex', () => (
  <Flex
    alignItems={choice('Align Items', ['center', 'flex-end', 'flex-start', 'stretch'], 'flex-start')}
    alignContent={choice('Align Content', lines, 'flex-start')}
    flexDirection={choice('Flex Direction', ['column', 'column-reverse', 'row', 'row-reverse'], 'row')}
    flexWrap={choice('Flex Wrap', ['nowrap', 'wrap', 'wrap-reverse'], 'wrap')}
    gap={slider('Gap', 0, steps)}
    justifyContent={choice('Justify Content', places, 'flex-start')}
    margin={slider('Margin', 0, steps)}
    padding={slider('Padding', 0, steps)}
    style={styles.ground}
  >
    {Array.from({ length: 12 }, (_, at) => (
      <Flex key={at} alignItems="center" justifyContent="center" style={styles.box}>
        <Text>{at + 1}</Text>
      </Flex>
    ))}
  </Flex>
));

/**
 * The coloured ground makes margin and padding visible around the boxes.
 */
const styles = StyleSheet.create({
  ground: { alignSelf: 'stretch', backgroundColor: colors.brandPrimaryLight },
  box: { width: 60, height: 60, backgroundColor: colors.backgroundPrimary, ...defaultTheme.shadows.small },
});
