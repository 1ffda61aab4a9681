import { OTPVerification } from '#/components/partial/OTPVerification';
import { storiesOf } from '#/storybook/runtime';

// Shows OTPVerification with a submit handler that resolves to false.
storiesOf('Partial').add('OTPVerification', () => <OTPVerification onSubmit={async () => false} />);
