import { samplePatients } from '../sandbox/patients/data';
import { fill, launchSignedIn, openFeature, press, see, world } from './app';

test('a patient answers the care team', async () => {
  await launchSignedIn(samplePatients.ben);
  await openFeature('Messaging');
  await press(/Welcome/);
  await fill('Type your message...', 'Thank you');
  await press('Send');
  await see('Message sent. Expect a reply in 2 business days.');
  const [thread] = await world.messages.all(samplePatients.ben.email);
  expect(thread.entries.at(-1)).toMatchObject({ from: 'patient', text: 'Thank you' });
});

test('a patient asks for a refill', async () => {
  await launchSignedIn(samplePatients.maximiliana);
  await openFeature('Messaging');
  await press('New message');
  await press(/^Request a prescription refill/);
  await press(/^Amara Lindqvist/);
  await press(/^atorvastatin/);
  await fill('Note to provider', 'Same pharmacy');
  await press('Submit request');
  await see('Message sent. Expect a reply in 2 business days.');
  const sent = (await world.messages.all(samplePatients.maximiliana.email)).at(-1);
  expect(sent).toMatchObject({ providerId: 11, messageType: 'PATIENTCASE_REFILL' });
});
