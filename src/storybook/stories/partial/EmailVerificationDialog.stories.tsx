import { EmailVerificationDialog } from '../../../components/partial/EmailVerificationDialog';
import { action, storiesOf } from '../../runtime';

storiesOf('Partial').add('EmailVerificationDialog', () => (
  <EmailVerificationDialog
    email="ben@patients.example"
    patientName="Ben Ortega"
    onCancel={action('onCancel')}
  />
));
