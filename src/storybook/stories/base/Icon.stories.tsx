/*
 * Shows one adjustable icon, and a grid of all supported icons with their names.
 */
import { StyleSheet } from 'react-native';
import { Flex, Icon, Text } from '#/components/base';
import { supportedIcons } from '#/components/base/Icon';
import { type Color, colors } from '#/components/theme';
import { choice, number, storiesOf } from '#/storybook/runtime';

/**
 * Both stories read this one list, so the choice control and the grid share the same sorted order.
 */
const icons = supportedIcons.sort();

storiesOf('Base')
  .add('Icon', () => (
    <Icon
      color={choice('Color', Object.keys(colors) as Color[], 'textPrimary')}
      size={number('Size', 16)}
      name={choice('Name', icons, 'smile')}
    />
  ))
  .add('All Icons', () => (
    <Flex flexDirection="row" flexWrap="wrap" gap={3} justifyContent="flex-start">
      {icons.map(name => (
        <Flex key={name} gap={2} alignItems="center" style={styles.cell}>
          <Icon name={name} />
          <Text variant="navigation" textAlign="center">
            {name}
          </Text>
        </Flex>
      ))}
    </Flex>
  ));

/**
 * Five cells take the full row before gaps are counted, and the rest wrap.
 */
const styles = StyleSheet.create({ cell: { width: '20%' } });
