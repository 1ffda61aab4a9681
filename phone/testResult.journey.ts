import { launchSignedIn, phone, press, samplePatients, see, storedFiles, waitFor, world } from './app';

const { maximiliana } = samplePatients;

test('a patient opens a result as a report, and another as its stored page', async () => {
  await launchSignedIn(maximiliana);
  await press(/My health/);
  await press(/Test results/);
  await press(/Lipid panel/);
  await see('Normal range: 100-199 mg/dL');
  await press('View results in PDF');
  await waitFor(() => expect(phone.opened[0]).toMatch(/\/Lipid panel\.pdf$/));
  expect(String(storedFiles.get(phone.opened[0]))).toMatch(/Maximiliana.*11\/03\/1958.*228/s);

  await press('Back');
  await press(/Electrocardiogram/);
  await see('A normal, regular rhythm.');
  await press('Share');
  await waitFor(() => expect(phone.opened[1]).toMatch(/\/Electrocardiogram\.png$/));
  const [, base64] = (await world.testResults.page(maximiliana.email, 'imaging', 7002)).split(',');
  expect(storedFiles.get(phone.opened[1])?.toString('base64')).toBe(base64);
});
