import { Divider, Flex } from '#/components/base';
import { storiesOf } from '#/storybook/runtime';

storiesOf('Base').add('TextDivider', () => (
  <Flex alignSelf="stretch">
    <Divider />
  </Flex>
));
