/*
 * Shows BottomButtons below a scrolling area, as at the foot of a screen. Controls set the
 * variant, the disabled states, the optional second button, transparency and the safe area
 * padding; a press only writes a warning to the console.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { Flex, Text } from '#/components/base';
import { BottomButtons } from '#/components/partial';
import { choice, storiesOf, toggle } from '#/storybook/runtime';

storiesOf('Partial').add('BottomButtons', () => {
  const variant = choice('Variant', ['horizontal', 'vertical', 'text'] as const, 'horizontal');
  const isPrimaryDisabled = toggle('Primary Disabled', false);
  const hasSecondary = toggle('Show Secondary Button', false);
  // Read on every render, even while the second button is hidden; the value has an effect only
  // when hasSecondary is true.
  const isSecondaryDisabled = toggle('Secondary Disabled', false);

  // The secondary prop is an object or undefined, so switching the toggle off removes the whole
  // button description and not just its title.
  return (
    <Flex flex={1} alignSelf="stretch">
      <ScrollView keyboardShouldPersistTaps="handled" style={styles.content}>
        <Text>There will usually be some scrollable content up above</Text>
      </ScrollView>
      <BottomButtons
        variant={variant}
        primary={{
          title: 'Primary',
          isDisabled: isPrimaryDisabled,
          onPress: () => console.warn("That's the happy path!"),
        }}
        secondary={
          hasSecondary
            ? {
                title: 'Secondary',
                isDisabled: isSecondaryDisabled,
                onPress: () => console.warn('You sure activated the secondary button!'),
              }
            : undefined
        }
        isTransparent={toggle('Transparent', false)}
        addBottomSafeAreaPadding={toggle('Bottom safe area padding', false)}
      />
    </Flex>
  );
});

/**
 * The scroll area takes the height that is left over, which pushes the buttons to the bottom.
 */
const styles = StyleSheet.create({ content: { flex: 1 } });
