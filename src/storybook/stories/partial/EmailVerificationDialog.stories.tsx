import { EmailVerificationDialog } from '#/components/partial/EmailVerificationDialog';
import { action, storiesOf } from '#/storybook/runtime';

// Shows EmailVerificationDialog for a sample patient and logs a press on cancel.
storiesOf('Partial').add('EmailVerificationDialog', () => (
  <EmailVerificationDialog
    email="ben@patients.example"
    patientName="Ben Ortega"
    onCancel={action('onCancel')}
  />
));
