import {
  comeBackAfter,
  expectScreen,
  fill,
  goBack,
  launchWithUnlock,
  openScreen,
  press,
  samplePatients,
  see,
  seeNo,
  waitFor,
  world,
} from './app';

const { ben } = samplePatients;

const leaveWhileSending = async (request: string) => {
  await waitFor(async () => expect(await world.traffic.requests(request)).toHaveLength(1));
  await goBack();
  await see('Finishing…');
};

test('who leaves while a change is on its way leaves once it is made, also behind the lock', async () => {
  await world.telehealth.prepareVisit(ben.email);
  const recognises = await launchWithUnlock(ben);
  const [visit] = await world.visits.all(ben.email);

  await press(/9:30 am/);
  await press('Cancel visit');
  await world.traffic.fail('CANCEL_APPOINTMENT', { silent: true });
  await press('Yes, cancel visit');
  await press('No, keep visit');
  await leaveWhileSending('CANCEL_APPOINTMENT');
  await world.traffic.repair();
  await see('Your visit has been canceled.');
  await see('Book a visit');
  expect(
    (await world.visits.all(ben.email)).find(({ appointmentId }) => appointmentId === visit.appointmentId),
  ).toMatchObject({ appointmentStatus: 'CANCELLED' });

  await waitFor(async () =>
    expect(await world.traffic.requests('/telehealth/findActiveVisit')).toHaveLength(1),
  );
  openScreen('TelehealthReasonForVisit');
  await fill('Reason', 'A cough');
  await world.traffic.fail('/telehealth/setReasonForVisit', {
    silent: true,
    body: { error: { code: 'REFUSED', message: 'Down' } },
  });
  await press('Continue');
  await leaveWhileSending('/telehealth/setReasonForVisit');
  recognises.mockResolvedValue(false);
  comeBackAfter(6);
  await see('Welcome to');
  await world.traffic.repair();
  await expectScreen('Dashboard');
  await seeNo(/couldn’t be saved/);
  recognises.mockResolvedValue(true);
  await press('Sign in');
  await see('Your last answer for the video visit couldn’t be saved.');
});
