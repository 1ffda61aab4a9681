import { Flex, Tag, Text } from '#/components/base';
import { storiesOf, text } from '#/storybook/runtime';

storiesOf('Base').add('Tag', () => (
  <Flex>
    <Tag>
      <Text variant="body2">{text('Content', 'Example Label')}</Text>
    </Tag>
  </Flex>
));
