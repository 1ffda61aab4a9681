/*
 * Shows an Alert whose icon, loading state, variant and content come from controls.
 */
import { Flex, Text } from '#/components/base';
import { supportedIcons } from '#/components/base/Icon';
import { Alert } from '#/components/partial';
import { choice, storiesOf, text, toggle } from '#/storybook/runtime';

/**
 * Sorted once, when the module loads; sort() works in place, so icons and supportedIcons are the
 * same array.
 */
const icons = supportedIcons.sort();

storiesOf('Partial').add('Alert', () => (
  <Flex margin={4}>
    <Alert
      icon={choice('Name', icons, 'smile')}
      loading={toggle('Loading', false)}
      variant={choice('Variant', ['primary', 'secondary', 'warning'] as const, 'primary')}
    >
      <Text>{text('Content', 'Example content')}</Text>
    </Alert>
  </Flex>
));
