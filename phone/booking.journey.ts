import * as Calendar from 'expo-calendar';
import { Platform } from 'react-native';
import {
  expectScreen,
  fill,
  launchSignedIn,
  openScreen,
  press,
  pressBackKey,
  samplePatients,
  see,
  world,
} from './app';

const mockCreateEvent = jest.fn(async (_event: object) => ({ id: 'event' }));
/** iOS doesn't say which calendar is the primary one. */
const mockPrimary = (isPrimary: boolean) => (Platform.OS === 'android' ? { isPrimary } : {});

jest.mock('expo-calendar', () => ({
  EntityTypes: {},
  getCalendarPermissions: jest.fn(async () => ({ status: 'granted' })),
  requestCalendarPermissions: jest.fn(),
  getCalendars: async () => [
    { id: 'holidays', allowsModifications: false, ...mockPrimary(false) },
    { id: 'own', allowsModifications: true, ...mockPrimary(true) },
  ],
  getDefaultCalendarSync: () => ({ id: 'own' }),
  ExpoCalendar: { get: async (id: string) => (id === 'own' ? { createEvent: mockCreateEvent } : undefined) },
}));

const { ben } = samplePatients;

test('a patient books a visit, adds it to the calendar after two failures and goes back home', async () => {
  await world.visits.clear(ben.email);
  await launchSignedIn(ben);
  await see(/no (\w+ )?visits/i);
  openScreen('ProviderAvailabilitySearch');
  await press(/^\d+:\d\d [AP]M$/);
  await fill('Reason', 'A cough');
  await press('Continue');
  await press('Schedule this appointment');
  await see('Your appointment is confirmed');

  jest.mocked(Calendar.getCalendarPermissions).mockResolvedValueOnce({ status: 'undetermined' } as never);
  jest.mocked(Calendar.requestCalendarPermissions).mockResolvedValueOnce({ status: 'denied' } as never);
  await press('Add to calendar');
  await see('Calendar permissions denied, please enable in settings.');
  jest.mocked(Calendar.getCalendarPermissions).mockRejectedValueOnce(new Error('No calendar'));
  await press('Add to calendar');
  await see('Something went wrong, please try again.');
  await press('Add to calendar');
  await see('Added to calendar!');
  const [{ startDateTime }] = await world.visits.all(ben.email);
  expect(mockCreateEvent.mock.calls).toEqual([
    [expect.objectContaining({ startDate: new Date(startDateTime), notes: 'A cough' })],
  ]);

  if (Platform.OS === 'android') pressBackKey();
  else await press('Done');
  await expectScreen('Dashboard');
  await see(/\d:\d\d [ap]m/);
  expect(await world.visits.all(ben.email)).toHaveLength(1);
  // Without a saved address the search has no position.
  const [search] = await world.traffic.requests('GetAvailabilities');
  expect(search.body).not.toHaveProperty('geo');
});
