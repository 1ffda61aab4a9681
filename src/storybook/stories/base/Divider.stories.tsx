/*
 * Shows a divider inside a container that stretches across its parent.
 */
import { Divider, Flex } from '#/components/base';
import { storiesOf } from '#/storybook/runtime';

storiesOf('Base').add('Divider', () => (
  <Flex alignSelf="stretch">
    <Divider />
  </Flex>
));
