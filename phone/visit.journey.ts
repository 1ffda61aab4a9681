import { Platform } from 'react-native';
import { launchNewApp, phone, press, samplePatients, see, seeNo, signIn, waitFor, world } from './app';

const { ben } = samplePatients;

test('a patient signs in, calls the practice and cancels a visit', async () => {
  await launchNewApp();
  await signIn(ben);
  await press(/9:30 am/);
  await press('(480) 555-0150');
  // Android doesn't confirm a call itself, so a sheet does.
  if (Platform.OS === 'android') await press('(480) 555-0150');
  await waitFor(() => expect(phone.opened).toEqual(['tel:4805550150']));
  await press('Cancel visit');
  await press('Yes, cancel visit');

  await see('Your visit has been canceled.');
  await see(/3:00 pm/);
  await seeNo(/9:30 am/);
  const visits = await world.visits.all(ben.email);
  expect(visits.filter(visit => visit.cancelledDateTime)).toHaveLength(1);
});
