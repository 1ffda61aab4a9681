/*
 * Tests the slices together through the real store and AsyncStorage, because much of their
 * behaviour lies in what survives a restart. The store is shared by all tests, so it is reset and
 * the storage cleared before each one. A restart is imitated by a global reset followed by the
 * slice's own load action.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { resetReducer, store } from '.';
import { actions as address, selectors as addressSelectors } from './address';
import { actions as appConfig } from './appConfig';
import { actions as appReview, selectors as appReviewSelectors } from './appReview';
import { actions as featureFlag } from './featureFlag';
import { actions as navigation } from './navigation';
import { actions as outage } from './outage';
import { actions as telehealth } from './telehealth';

/**
 * Taken before any test dispatches, so that later states can be compared with the untouched one.
 */
const initial = store.getState();
const phoenix = {
  line1: '1 Main St',
  city: 'Phoenix',
  state: 'AZ',
  postalCode: '85004',
  lat: 33.4,
  lng: -112,
};

/** Simulates a restart: resets the store but keeps the storage. */
const restart = () => store.dispatch(resetReducer());

beforeEach(async () => {
  // Both steps are needed, since a reset leaves the storage as it is.
  restart();
  await AsyncStorage.clear();
});

it('ignores an unknown action, and resets every slice on a global reset', async () => {
  store.dispatch(address.setAddress(phoenix));
  store.dispatch(appConfig.setAppLaunched(true));
  store.dispatch(appReview.setLoadingFinished());
  store.dispatch(featureFlag.setFeatureFlags({ appReview: 'true' }));
  store.dispatch(outage.dismissOutage({ name: 'Dashboard', outageId: 'a' }));
  store.dispatch(navigation.setCurrentRouteName('Dashboard'));
  store.dispatch(telehealth.setFFA(true));
  const filled = store.getState();
  store.dispatch({ type: 'ELSEWHERE::SET', payload: { city: 'Tucson' } });
  // Checks identity, not just equality: combineReducers returns the same object only if no slice
  // changed. The payload has a `city`, which would show up if the address slice merged foreign
  // actions.
  expect(store.getState()).toBe(filled);

  const keys = [...(await AsyncStorage.getAllKeys())].sort();
  restart();
  expect(store.getState()).toEqual(initial);
  // Of the slices filled above, only these three write to storage; the launch flag, review,
  // feature flags and telehealth leave no key.
  expect(keys).toEqual(['KOLO::ADDRESS', 'KOLO::CURRENT_ROUTE_NAME', 'KOLO::OUTAGE']);
  expect([...(await AsyncStorage.getAllKeys())].sort()).toEqual(keys);
});

describe('the care-search address', () => {
  // The last row pins down that the comma before the state stays even when street and city are
  // both missing.
  it.each([
    [{ line1: '1 Main St', city: 'Phoenix', state: 'AZ' }, '1 Main St, Phoenix', '1 Main St, Phoenix, AZ'],
    [{ city: 'Phoenix' }, 'Phoenix', 'Phoenix'],
    [{ state: 'AZ' }, '', ', AZ'],
  ])('formats %j as one line', (record, streetAndCity, withState) => {
    store.dispatch(address.setAddress(record));
    expect(addressSelectors.addressStreetCitySelector(store.getState())).toBe(streetAndCity);
    expect(addressSelectors.addressStreetCityStateSelector(store.getState())).toBe(withState);
  });

  it('keeps a place chosen while the stored one is loading', async () => {
    await AsyncStorage.setItem('KOLO::ADDRESS', JSON.stringify(phoenix));
    // Deliberately not awaited, so that Tucson is chosen while the read of Phoenix is still
    // pending.
    const loaded = store.dispatch(address.addressLoad());
    store.dispatch(address.setAddress({ city: 'Tucson' }));
    await loaded;
    expect(addressSelectors.addressCitySelector(store.getState())).toBe('Tucson');
  });

  it("never keeps the previous place's position, and is restored after a restart", async () => {
    store.dispatch(address.setAddress(phoenix));
    store.dispatch(address.setAddress({ city: 'Tucson' }));
    // A call without an address must leave Tucson in place.
    store.dispatch(address.setAddress());
    const place = store.getState().address;
    // The position falls back to 0, 0 instead of keeping Phoenix's 33.4, -112 beside the name
    // Tucson.
    expect(place).toMatchObject({ city: 'Tucson', lat: 0, lng: 0 });
    restart();
    await store.dispatch(address.addressLoad());
    expect(store.getState().address).toMatchObject({ city: 'Tucson', lat: 0, lng: 0 });
  });

  it('counts an unreadable record as none', async () => {
    // Cut off in the middle, so that parsing it throws.
    await AsyncStorage.setItem('KOLO::ADDRESS', '{"city":');
    await store.dispatch(address.addressLoad());
    expect(store.getState().address).toBe(initial.address);
  });
});

it('remembers from the next launch on that the tutorial was dismissed', async () => {
  // Called without a dispatch: it writes to storage only, and the state stays false until the next
  // load.
  appConfig.setAppLaunchedStorage(true);
  expect(store.getState().appConfig.appAlreadyLaunch).toBe(false);
  // The inner quotes are there because the string "true" is stored as JSON.
  expect(await AsyncStorage.getItem('KOLO::APP_ALREADY_LAUNCHED')).toBe('"true"');
  await store.dispatch(appConfig.appConfigLoad());
  expect(store.getState().appConfig.appAlreadyLaunch).toBe(true);
});

it('restores the moments that make a review due', async () => {
  const visit = new Date('2026-03-01T10:00:00Z');
  store.dispatch(appReview.setAmwellVisit(visit));
  store.dispatch(appReview.setLastPrompted(visit));
  // An unreadable moment must not spoil the other two; it is simply absent from the state expected
  // below.
  await AsyncStorage.setItem('KOLO::APP_REVIEW::LAB_RESULTS', 'no JSON');
  restart();
  const loading = store.dispatch(appReview.appReviewLoad());
  // Checked before awaiting, as the loading flag has to be set synchronously.
  expect(appReviewSelectors.isLoadingSelector(store.getState())).toBe(true);
  expect(await loading).toEqual(appReview.setLoadingFinished());
  expect(store.getState().appReview).toEqual({
    amwellVisit: visit.toISOString(),
    lastPrompted: visit.toISOString(),
    isLoading: false,
  });
});

describe('the outages seen', () => {
  const name = 'Dashboard';
  const entry = (outageId: string, occurrences: number) => ({ [name]: { name, outageId, occurrences } });

  // Each row starts from an empty slice. The first merges a count of 2 and expects 0, because the
  // payload's count is ignored. The last starts at 1 and updates four times, giving 2, 3, 3 and 3.
  it.each([
    ['a new outage starts at 0', [outage.mergeOutages(entry('a', 2))], entry('a', 0)],
    [
      'the same outage keeps its count',
      [outage.dismissOutage({ name, outageId: 'a' }), outage.mergeOutages(entry('a', 0))],
      entry('a', 3),
    ],
    [
      'the next outage of a place starts again',
      [outage.dismissOutage({ name, outageId: 'a' }), outage.mergeOutages(entry('b', 0))],
      entry('b', 0),
    ],
    [
      'showings are counted up to 3',
      [outage.setOutages(entry('a', 1)), ...Array.from({ length: 4 }, outage.updateKeys)],
      entry('a', 3),
    ],
  ])('%s', async (_, steps, expected) => {
    for (const step of steps) store.dispatch(step);
    expect(store.getState().outage).toEqual(expected);
    // The stored copy must match the state after the last step, or a restart would bring back old
    // counts.
    expect(JSON.parse((await AsyncStorage.getItem('KOLO::OUTAGE')) ?? '')).toEqual(expected);
  });
});
