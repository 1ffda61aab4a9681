/*
 * Shows a card around a line of text, with both variant and words adjustable.
 */
import { Card, Text } from '#/components/base';
import { choice, storiesOf, text } from '#/storybook/runtime';

storiesOf('Base').add('Card', () => (
  <Card variant={choice('Variant', ['primary', 'secondary', 'warning'], 'primary')}>
    <Text>{text('Content', 'Example content')}</Text>
  </Card>
));
