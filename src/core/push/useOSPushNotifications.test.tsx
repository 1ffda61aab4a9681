/*
 * Runs the hook with the app's real store and a fake toast context, while a spy supplies the
 * system's permission status. Each test signs in before or after the hook mounts, lets the pending
 * work settle, then checks the prompt, the stored skip count or the toasts. The order of sign-in
 * and mounting matters, since the hook treats a fresh sign-in differently from a session that was
 * already open.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, renderHook } from '@testing-library/react-native';
import { type PermissionStatus, permissions } from '@wren/device';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { resetReducer, store } from '#/core/store';
import { types as authTypes } from '#/core/store/auth';
import { ToastContext, type ToastItem } from '#/core/toasts';
import { initI18next } from '#/translation/initI18next';
import { useOSPushNotifications } from './useOSPushNotifications';

initI18next();
const status = jest.spyOn(permissions, 'notifications');
const showToast = jest.fn((_: ToastItem) => '');
/**
 * Created once, outside the wrapper: `showToast` is a dependency of the hook's effect, and a new
 * function on each render would run it again.
 */
const toasts = { showToast, removeToast: () => {} };
const wrapper = ({ children }: PropsWithChildren) => (
  <Provider store={store}>
    <ToastContext.Provider value={toasts}>{children}</ToastContext.Provider>
  </Provider>
);

const signIn = () => store.dispatch({ type: authTypes.SET, payload: { userId: 'ana' } });
const settle = () => act(() => jest.advanceTimersByTimeAsync(20));

// The store and the storage outlive a test, so a skip count or a shown toast would otherwise leak
// into the next one.
beforeEach(async () => {
  jest.useFakeTimers();
  store.dispatch(resetReducer());
  await AsyncStorage.clear();
  showToast.mockClear();
});

/**
 * 180 days in milliseconds.
 */
const HALF_A_YEAR = 15_552_000_000;

interface Row {
  permission: PermissionStatus;
  skips: number;
  /** Milliseconds since the last "not now". */
  since?: number;
  /**
   * True mounts the hook signed out and signs in afterwards; false signs in first, like an app
   * that starts with an open session.
   */
  signsInNow: boolean;
  isAsked: boolean;
}

// One skip silences the prompt until the next sign-in. After two, a recent timestamp silences it
// even then, and one older than half a year brings it back without a sign-in. The margin of 1000
// ms exceeds the 40 ms that the two `settle` calls add to the clock.
it.each<Row>([
  { permission: 'denied', skips: 0, signsInNow: false, isAsked: true },
  { permission: 'blocked', skips: 0, signsInNow: true, isAsked: false },
  { permission: 'denied', skips: 1, signsInNow: false, isAsked: false },
  { permission: 'denied', skips: 1, signsInNow: true, isAsked: true },
  { permission: 'denied', skips: 2, signsInNow: true, isAsked: true },
  { permission: 'denied', skips: 2, since: HALF_A_YEAR - 1000, signsInNow: true, isAsked: false },
  { permission: 'denied', skips: 2, since: HALF_A_YEAR + 1, signsInNow: false, isAsked: true },
])('decides whether to prompt: %j', async ({ permission, skips, signsInNow, isAsked, since }) => {
  status.mockResolvedValue(permission);
  if (skips) await AsyncStorage.setItem('KOLO::PERMISSION_SKIP_COUNT', `${skips}`);
  if (since) await AsyncStorage.setItem('permissionSkipTimestamp', `${Date.now() - since}`);
  if (!signsInNow) signIn();
  const { result } = renderHook(useOSPushNotifications, { wrapper });
  await settle();
  if (signsInNow) act(() => void signIn());
  await settle();
  expect(result.current.isModalVisible).toBe(isAsked);
});

it('counts a "not now"', async () => {
  status.mockResolvedValue('denied');
  signIn();
  const { result } = renderHook(useOSPushNotifications, { wrapper });
  await settle();
  await act(() => result.current.handleSkip());
  expect(result.current.isModalVisible).toBe(false);
  expect(await AsyncStorage.getItem('KOLO::PERMISSION_SKIP_COUNT')).toBe('1');
});

it('never prompts the next patient for a permission already granted, and shows the toast once', async () => {
  status.mockResolvedValue('granted');
  signIn();
  const { result } = renderHook(useOSPushNotifications, { wrapper });
  await settle();
  // Signing out resets the store but not the storage, where the mark that the toast was shown
  // remains.
  act(() => void store.dispatch(resetReducer()));
  await settle();
  act(() => void signIn());
  await settle();
  expect(result.current.isModalVisible).toBe(false);
  expect(showToast.mock.calls).toEqual([[{ content: 'Notifications enabled', icon: 'check' }]]);
});
