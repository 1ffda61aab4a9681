/*
 * Shows ErrorMessage with editable texts and a logged button press; the story is listed under
 * Base.
 */
import { ErrorMessage } from '#/components/partial';
import { action, storiesOf, text } from '#/storybook/runtime';

storiesOf('Base').add('ErrorMessage', () => (
  <ErrorMessage
    buttonLabel={text('Button label', 'Example Label')}
    onPress={action('onPress')}
    subtitle={text('Subtitle', 'Example Subtitle')}
    title={text('title', 'Example Title')}
  />
));
