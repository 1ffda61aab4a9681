/*
 * Tracks whether push notifications are allowed and which token this device has. The permission
 * thunks ask the system first and then put its answer in the state. The token is read from storage
 * by `loadToken`, while `setToken` changes the state alone. `abandonPermission` combines the
 * others: it clears the token, de-registers the device and checks the permission again.
 */
import { keyValueStore, type PermissionStatus, permissions, push } from '@wren/device';
import type { UnknownAction } from 'redux';
import { isIos } from '#/core/platform';
import { deregisterDevice } from '#/core/push/deviceRegistration';
import { retryPushPreferences, tryAllowAllPreferences } from '#/core/push/preferences';
import StorageKeys from '#/core/StorageKeys';
import { GLOBAL_RESET, type Thunk } from '#/core/store/global';

interface PushNotification {
  /** Also "unavailable" until it has been checked. */
  permission: PermissionStatus;
  token: string | null;
}

type State = { pushNotification: PushNotification };

export const types = {
  SET_PERMISSION: 'PUSH_NOTIFICATION::SET_PERMISSION',
  SET_TOKEN: 'PUSH_NOTIFICATION::SET_TOKEN',
} as const;

const setPermission = (permission: PermissionStatus) => ({
  type: types.SET_PERMISSION,
  payload: permission,
});

const setToken = (token: string | null) => ({ type: types.SET_TOKEN, payload: token });

type PermissionThunk = Thunk<Promise<ReturnType<typeof setPermission>>, State>;
type TokenThunk = Thunk<Promise<ReturnType<typeof setToken>>>;

const checkPermission = (): PermissionThunk => async (dispatch, getState) => {
  const permission = await permissions.notifications();
  // Has to be read before the new permission is dispatched, which overwrites it. The initial
  // "unavailable" doesn't count as off, so the first check after a start requests no token.
  const wasOff = ['denied', 'blocked'].includes(getState().pushNotification.permission);
  if (permission === 'granted') retryPushPreferences();
  // Switched on in the phone's settings, it brings no token by itself.
  if (permission === 'granted' && wasOff) await push.requestPermissions();
  // If the request above fails, this isn't reached: the state still says off, and the next check
  // tries again.
  return dispatch(setPermission(permission));
};

const askForPermission = async (): Promise<PermissionStatus> => {
  if (!isIos) {
    const permission = await permissions.requestNotifications();
    // After `abandonPermission` there is no token, so get a new one.
    if (permission === 'granted') await push.requestPermissions();
    return permission;
  }
  // On iOS this one call both prompts and registers. Either alerts or sounds are enough to count
  // as granted.
  const { alert, sound } = await push.requestPermissions();
  return alert || sound ? 'granted' : 'blocked';
};

/** If the system prompt itself fails, that counts as a refusal until the next check. */
const requestPermission = (): PermissionThunk => async dispatch => {
  try {
    const permission = await askForPermission();
    // Stored after a refusal as well as a consent, but not when the prompt itself throws.
    await keyValueStore.set('permissionAsked', 'true');
    await tryAllowAllPreferences();
    return dispatch(setPermission(permission));
  } catch {
    // Being one of the "off" values, this also makes a later check that finds "granted" request a
    // token.
    return dispatch(setPermission('blocked'));
  }
};

const loadToken = (): TokenThunk => async dispatch =>
  dispatch(setToken(await keyValueStore.get(StorageKeys.PUSH_TOKEN)));

const clearToken = (): TokenThunk => async dispatch => {
  await keyValueStore.remove(StorageKeys.PUSH_TOKEN);
  return dispatch(setToken(null));
};

/** Turns push off and de-registers this device. */
const abandonPermission = (): PermissionThunk => async dispatch => {
  await push.abandonPermissions();
  // Read before `clearToken` removes it, because the server call below still needs it. Without a
  // stored token an empty string is passed.
  const deviceToken = (await keyValueStore.get(StorageKeys.PUSH_TOKEN)) ?? '';
  await dispatch(clearToken());
  // A failed call doesn't stop the steps: the local token is already gone, and the permission is
  // still checked.
  await deregisterDevice(deviceToken).catch(() => undefined);
  // Takes the system's answer instead of assuming a refusal. If the state still says "granted",
  // the check requests no new token.
  return dispatch(checkPermission());
};

export const actions = {
  setPermission,
  setToken,
  checkPermission,
  requestPermission,
  loadToken,
  clearToken,
  abandonPermission,
};

export const selectors = {
  permissionSelector: ({ pushNotification }: State) => pushNotification.permission,
  tokenSelector: ({ pushNotification }: State) => pushNotification.token,
};

type PushAction = ReturnType<typeof setPermission> | ReturnType<typeof setToken>;

const initialState: PushNotification = { permission: 'unavailable', token: null };

export default (state = initialState, action: UnknownAction): PushNotification => {
  // Actions of other slices arrive here too, despite the cast; the default case returns the state
  // unchanged for them.
  const { type, payload } = action as PushAction | { type: typeof GLOBAL_RESET; payload?: undefined };
  switch (type) {
    case types.SET_PERMISSION:
      return { ...state, permission: payload };
    case types.SET_TOKEN:
      return { ...state, token: payload };
    case GLOBAL_RESET:
      return initialState;
    default:
      return state;
  }
};
