import {
  fireEvent,
  launchSignedIn,
  pressTwice,
  samplePatients,
  screen,
  see,
  seeNo,
  waitFor,
  world,
} from './app';

const { ben } = samplePatients;

test('a patient rejoins a visit that was left open, and ends it', async () => {
  await world.telehealth.leaveVisitOpen(ben.email, 'visit');
  await launchSignedIn(ben);
  await see('Priya Raman');
  await pressTwice('Rejoin visit', '/telehealth/rejoinVisit');

  const page = await waitFor(() => screen.UNSAFE_getByType('WebView' as never));
  expect(await world.traffic.requests('/telehealth/rejoinVisit')).toHaveLength(1);
  const lastEvent = { eventName: 'visitDidComplete', visitSuccessful: 'TRUE' };
  fireEvent(page, 'message', {
    nativeEvent: { url: page.props.source.uri, data: JSON.stringify(lastEvent) },
  });

  await see('Book a visit');
  await seeNo('Rejoin visit');
  expect(screen.UNSAFE_queryByType('WebView' as never)).toBeNull();
});
