/*
 * Runs useOutages against a mocked host endpoint and the app's store, under fake timers. Each call
 * of open renders a new hook on the same store, so a dismissal seen by one hook also reaches the
 * next. The store is reset only between tests.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { productAnalytics } from '@wren/device';
import { mockHostEndpoint } from '#/core/hostEndpoint.fixture';
import { resetReducer, store } from '#/core/store';
import { actions } from '#/core/store/outage';
import { useOutages } from './useOutages';

const outage = {
  __typename: 'Outage',
  id: '1',
  source: 'Dashboard',
  message: 'Messages arrive late today.',
  showOutage: true,
  link: null,
  outageId: 'late-messages',
  dismissable: true,
};

jest.spyOn(productAnalytics, 'fetchSwitch').mockResolvedValue();
const bannerSwitch = jest.spyOn(productAnalytics, 'switchValue');

const open = async (...outages: object[]) => {
  const { wrapper } = mockHostEndpoint({ GetOutages: { outages } });
  const { result } = renderHook(() => useOutages('Dashboard'), { wrapper });
  // The outages and the flag arrive asynchronously, so the fake clock has to advance inside act
  // before the result is read.
  await act(() => jest.advanceTimersByTimeAsync(20));
  return result;
};

beforeEach(() => {
  jest.useFakeTimers();
  store.dispatch(resetReducer());
  bannerSwitch.mockResolvedValue('legacy');
});

it("shows the source's banner until it is dismissed, and again for the next outage", async () => {
  const elsewhere = { ...outage, id: '2', source: 'TelehealthInsurance' };
  // The first entry has another source and the second isn't to be shown, so the hook has to pass
  // over both.
  const result = await open(elsewhere, { ...outage, id: '3', showOutage: false }, outage);
  expect(result.current).toEqual(outage);

  act(() => {
    store.dispatch(actions.dismissOutage({ name: 'Dashboard', outageId: 'late-messages' }));
  });
  await waitFor(() => expect(result.current?.showOutage).toBe(false));
  expect((await open(outage)).current?.showOutage).toBe(false);
  expect((await open({ ...outage, dismissable: false })).current?.showOutage).toBe(true);
  expect((await open({ ...outage, outageId: 'no-billing' })).current?.showOutage).toBe(true);
});

it.each([undefined, 'false'])('shows none while the flag is %p', async value => {
  bannerSwitch.mockResolvedValue(value);
  expect((await open(outage)).current).toBeUndefined();
});
