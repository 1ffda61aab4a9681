import { Platform } from 'react-native';
import { comeBackAfter, launchSignedIn, phone, press, samplePatients, see, waitFor, world } from './app';

test('a patient goes from the reminder to a bill, calls about it and pays', async () => {
  await launchSignedIn(samplePatients.maximiliana);
  await press('View bills');
  await see('for 6 open bills');
  await press(/^Urgent care visit/);
  await see('Evergreen');
  await press(/^\(\d{3}\) \d{3}-\d{4}$/);
  await waitFor(() => expect(phone.opened).toEqual([expect.stringMatching(/^tel:\d{10}$/)]));
  if (Platform.OS !== 'android') return;
  await press('Pay via statement code');
  await press('Pay via statement code');
  await waitFor(() => expect(phone.privateTabs).toEqual([expect.stringMatching(/src=statement$/)]));
  // The bill may have been paid there.
  comeBackAfter(1);
  await press('Back');
  await press('Back');
  await press('View bills');
  await waitFor(async () => expect(await world.traffic.requests('GET_OPEN_CLAIMS')).toHaveLength(2));
});
