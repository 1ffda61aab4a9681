import { fill, launchSignedIn, openFeature, press, pressTwice, samplePatients, see, world } from './app';

const { maximiliana } = samplePatients;

test('a patient requests a refill at one of the prescriber’s clinics', async () => {
  await launchSignedIn(maximiliana);
  await openFeature('Messaging');
  await see(/Amara/);
  await press('New message');
  await press(/Request a prescription refill/);
  await press(/Cardiology/);
  await press(/2400 East Camelback Road/);
  await press(/atorvastatin 20 mg/);
  await fill('Note to provider', 'Same pharmacy, please.');
  await pressTwice('Submit request', 'SEND_NEW_MESSAGE');
  await see('Message sent. Expect a reply in 2 business days.');
  expect(await world.traffic.requests('SEND_NEW_MESSAGE')).toHaveLength(1);
  expect((await world.messages.all(maximiliana.email)).at(-1)).toMatchObject({
    subject: 'Atorvastatin 20 mg tablet',
    providerId: 12,
    departmentId: 102,
    messageType: 'PATIENTCASE_REFILL',
    entries: [{ text: 'Same pharmacy, please.' }],
  });
});
