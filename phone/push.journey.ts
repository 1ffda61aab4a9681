import { expectScreen, keepSignedIn, launch, phone, samplePatients } from './app';

test('a tap on a notification starts the app at its screen', async () => {
  phone.launchedBy = { route: 'Messages' };
  await keepSignedIn(samplePatients.ben);
  await launch();
  await expectScreen('MessagesScreen');
});
