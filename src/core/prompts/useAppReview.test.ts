/*
 * Checks when the review prompt appears, using a fake clock, a mocked store review and a mocked
 * host endpoint. Each row sets up positive moments, the age of the last prompt and a crash count,
 * then counts the endpoint requests, prompts and analytics events that follow.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, renderHook } from '@testing-library/react-native';
import { interactionAnalytics, storeReview } from '@wren/device';
import { mockHostEndpoint } from '#/core/hostEndpoint.fixture';
import { resetReducer, store } from '#/core/store';
import { actions } from '#/core/store/appReview';
import { actions as flagActions } from '#/core/store/featureFlag';
import { useAppReview } from './useAppReview';

// Keeps the rest of the device module real, since the hook also uses its pause and analytics.
jest.mock('@wren/device', () => ({
  ...jest.requireActual('@wren/device'),
  storeReview: { isAvailable: jest.fn(async () => true), request: jest.fn(async () => true) },
}));
const logEvent = jest.spyOn(interactionAnalytics, 'logEvent').mockResolvedValue();

const DAY = 86_400_000;
const today = new Date('2026-06-15T12:00:00Z').getTime();

beforeEach(async () => {
  await AsyncStorage.clear();
  jest.useFakeTimers({ now: today });
  store.dispatch(resetReducer());
  store.dispatch(flagActions.setFeatureFlags({ appReview: 'true' }));
});
afterEach(() => jest.useRealTimers());

// 30 days since the last prompt is enough and 29 is not. Rows that aren't due stop before the
// endpoint is asked; the crash row asks for the count and then stops.
it.each([
  { moments: 2, daysSinceLast: undefined, crashes: 0, asked: 1, shown: 1 },
  { moments: 2, daysSinceLast: 30, crashes: 0, asked: 1, shown: 1 },
  { moments: 2, daysSinceLast: 29, crashes: 0, asked: 0, shown: 0 },
  { moments: 1, daysSinceLast: undefined, crashes: 0, asked: 0, shown: 0 },
  { moments: 2, daysSinceLast: undefined, crashes: 1, asked: 1, shown: 0 },
])('$shown prompts at $moments moments, $crashes crashes, $daysSinceLast days since the last', async row => {
  jest.mocked(storeReview.request).mockClear();
  logEvent.mockClear();
  const { asked, wrapper } = mockHostEndpoint({
    GetCrashlyticsErrorCount: { viewer: { user: { crashlytics: { errorCount: row.crashes } } } },
  });
  renderHook(useAppReview, { wrapper });
  // Gives the load started on mount time to finish, as no review is due while the slice is
  // loading.
  await act(() => jest.advanceTimersByTimeAsync(100));
  await act(async () => {
    if (row.daysSinceLast) store.dispatch(actions.setLastPrompted(new Date(today - row.daysSinceLast * DAY)));
    store.dispatch(actions.setAthenaVisit(new Date()));
    if (row.moments > 1) store.dispatch(actions.setScheduleAppointment(new Date()));
    // The pause starts 100 ms after today and lasts 2500 ms. At 2500 ms nothing is shown yet; the
    // next 200 ms pass the end at 2600 ms, which is the date expected in lastPrompted.
    await jest.advanceTimersByTimeAsync(2_400);
  });
  expect(storeReview.request).not.toHaveBeenCalled();
  await act(() => jest.advanceTimersByTimeAsync(200));
  expect(asked).toHaveLength(row.asked);
  expect(storeReview.request).toHaveBeenCalledTimes(row.shown);
  expect(logEvent).toHaveBeenCalledTimes(row.shown);
  if (row.shown) expect(store.getState().appReview.lastPrompted).toEqual(new Date(today + 2_600));
});
