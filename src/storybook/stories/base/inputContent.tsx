import { Icon, Text } from '#/components/base';
import { choice } from '#/storybook/runtime';

/** What a story renders before or after its input. */
export const getRenderedInputContent = (content: string) => {
  if (content === 'Text') return <Text variant="navigation">Example</Text>;
  return content === 'Icon' ? <Icon name="plus" size={24} /> : undefined;
};

export const inputContent = (label: string) =>
  getRenderedInputContent(choice(label, ['Icon', 'None', 'Text'], 'None'));
