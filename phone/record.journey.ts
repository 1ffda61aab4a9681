import { launchSignedIn, openFeature, press, samplePatients, see } from './app';

test('a patient reads the details of a vaccine', async () => {
  await launchSignedIn(samplePatients.maximiliana);
  await openFeature('immunization');
  await press(/^Influenza/);
  await see('1234');
});
