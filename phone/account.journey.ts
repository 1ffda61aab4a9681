import { Platform } from 'react-native';
import { fill, launchSignedIn, press, samplePatients, see, world } from './app';

test('a patient sends feedback that names the phone and the build', async () => {
  await world.traffic.fail('GetFeedbackTopics', { delay: 1000 });
  await launchSignedIn(samplePatients.ben);
  await press(/My account/);
  await press('Share your feedback');
  await fill('Feedback', 'The map is blank');
  await press('Topic', 'spinbutton');
  await press('Report a problem');
  await press('Submit');
  await see('Thank you for reporting this issue!');
  expect(await world.feedback.received()).toMatchObject([
    { appVersion: expect.stringMatching(/^[\d.]+ \(42\)$/), platform: Platform.OS, device: 'device-id' },
  ]);
});
