import { ProfileHeader } from '#/components/partial';
import { action, storiesOf, text } from '#/storybook/runtime';

// Shows ProfileHeader with an editable name and a logged press.
storiesOf('Partial').add('ProfileHeader', () => (
  <ProfileHeader name={text('Name', 'Jamie Alexandra Rivera')} onPress={action('onPress')} />
));
