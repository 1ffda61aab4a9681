import { launchNewApp, press, samplePatients, see, seeNo, signIn, world } from './app';

const { ben } = samplePatients;

test('a patient signs in and cancels a visit', async () => {
  await launchNewApp();
  await signIn(ben);
  await press(/9:30 am/);
  await press('Cancel visit');
  await press('Yes, cancel visit');

  await see('Your visit has been canceled.');
  await see(/3:00 pm/);
  await seeNo(/9:30 am/);
  const visits = await world.visits.all(ben.email);
  expect(visits.filter(visit => visit.cancelledDateTime)).toHaveLength(1);
});
