import { launchSignedIn, phone, press, samplePatients, see, waitFor } from './app';

test('a patient opens a result as a report, and another as its stored page', async () => {
  await launchSignedIn(samplePatients.maximiliana);
  await press(/My health/);
  await press(/Test results/);
  await press(/Lipid panel/);
  await see('Normal range: 100-199 mg/dL');
  await press('View results in PDF');
  await waitFor(() => expect(decodeURI(phone.opened[0])).toMatch(/\/Lipid panel\.pdf$/));

  await press('Back');
  await press(/Electrocardiogram/);
  await see('A normal, regular rhythm.');
  await press('Share');
  await waitFor(() => expect(phone.opened[1]).toMatch(/\/Electrocardiogram\.png$/));
});
