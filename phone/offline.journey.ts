import { expectProblem, keepSignedIn, launch, openScreen, phone, press, samplePatients, see } from './app';

test('a patient who starts offline reaches home, and gets their visits once the network is back', async () => {
  await keepSignedIn(samplePatients.ben);
  expectProblem(/Network request failed/);
  phone.isOnline = false;
  await launch();
  await see('Book a visit');
  await see('Retry');

  phone.isOnline = true;
  await press('Retry');
  await see(/9:30 am/);

  phone.isOnline = false;
  openScreen('AccountSettings');
  await see('Change password');
  await press('Back');
  await press('Log out');
  await see(/^Sign in to your account/);
});
