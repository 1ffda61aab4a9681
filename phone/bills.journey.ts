import { launchSignedIn, press, samplePatients, see } from './app';

test('a patient goes from the reminder to a bill', async () => {
  await launchSignedIn(samplePatients.maximiliana);
  await press('View bills');
  await see('for 6 open bills');
  await press(/^Urgent care visit/);
  await see('Evergreen');
});
