import { Platform } from 'react-native';
import {
  currentScreen,
  fill,
  launchSignedIn,
  phone,
  press,
  samplePatients,
  see,
  seeNo,
  waitFor,
  world,
} from './app';

const { ben } = samplePatients;

test('a patient calls the pharmacy, and then chooses another', async () => {
  await launchSignedIn(ben);
  await press(/My health/);
  await press(/Medications/);
  await see('cetirizine 10 mg tablet');
  await press(/My pharmacy/);
  await press('(480) 555-0122');
  await waitFor(() =>
    expect(phone.opened).toEqual([`${Platform.OS === 'ios' ? 'telprompt' : 'tel'}:4805550122`]),
  );

  await press('Change preferred pharmacy');
  await fill('Search pharmacies', 'saguaro');
  await press(/Saguaro Family Pharmacy/);
  await press('Set as preferred pharmacy');

  await see('You’ve updated your preferred pharmacy');
  await see('1120 East Baseline Road, Tempe, AZ');
  await seeNo('CVS/pharmacy #7078');
  expect(await world.medications.defaultPharmacy(ben.email)).toBe('Saguaro Family Pharmacy');

  // Who closes the sheet before the answer stays in the search.
  await press(/My pharmacy/);
  await press('Change preferred pharmacy');
  await fill('Search pharmacies', 'walgreens');
  await press(/#3177/);
  await world.traffic.fail('SET_DEFAULT_PHARMACY', { silent: true });
  await press('Set as preferred pharmacy');
  await press('Close');
  await see('Finishing…');
  await world.traffic.repair();
  await seeNo('Finishing…');
  expect(await world.medications.defaultPharmacy(ben.email)).toBe('Walgreens Drug Store #3177');
  expect(currentScreen()).toBe('SearchScreen');
});
