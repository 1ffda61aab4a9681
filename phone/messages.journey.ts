import { samplePatients } from '../sandbox/patients/data';
import { fill, launchSignedIn, openFeature, press, see, world } from './app';

test('a patient replies to the care team', async () => {
  await launchSignedIn(samplePatients.ben);
  await openFeature('Messaging');
  await press(/Welcome/);
  await fill('Type your message...', 'Thank you');
  await press('Send');
  await see('Message sent. Expect a reply in 2 business days.');
  const [thread] = await world.messages.all(samplePatients.ben.email);
  expect(thread.entries.at(-1)).toMatchObject({ from: 'patient', text: 'Thank you' });
});
