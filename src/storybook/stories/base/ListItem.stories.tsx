/*
 * Shows a list row whose border, chevron and text are set from the panel.
 */
import { ListItem, Text } from '#/components/base';
import { storiesOf, text, toggle } from '#/storybook/runtime';

storiesOf('Base').add('ListItem', () => (
  <ListItem showBorder={toggle('Show Border', true)} showChevron={toggle('Show Chevron', true)}>
    <Text>{text('Content', 'Example content')}</Text>
  </ListItem>
));
