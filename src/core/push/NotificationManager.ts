import { CombinedGraphQLErrors } from '@apollo/client';
import { keyValueStore, type PushNotification, permissions, push, withinTime } from '@wren/device';
import { onAccountLeaving } from '#/core/accountCleanup';
import StorageKeys from '#/core/StorageKeys';
import { store } from '#/core/store';
import { selectors as authSelectors } from '#/core/store/auth';
import { actions, selectors } from '#/core/store/pushNotification';
import { deregisterDevice, registerDevice } from './deviceRegistration';
import NotificationHandler from './NotificationHandler';

export class NotificationManager {
  handleRegister = async ({ token }: { token: string }) => {
    await keyValueStore.set(StorageKeys.PUSH_TOKEN, token);
    store.dispatch(actions.setToken(token));
  };

  handleRegistrationError = (error: unknown) => {
    console.warn('Push registration error:', error);
  };

  handleNotification = (notification: PushNotification) => {
    NotificationHandler.handleNotification(notification);
  };
}

const signedInUser = () => authSelectors.userIdSelector(store.getState());

/**
 * Only a refusal turns push off for this device. After a network error the next sign-in or launch retries.
 */
const register = async (deviceToken: string) => {
  try {
    await registerDevice(deviceToken);
  } catch (error) {
    console.error("Couldn't complete push registration", error);
    if (CombinedGraphQLErrors.is(error)) await store.dispatch(actions.abandonPermission());
  }
};

let lastUser = '';
let registeredToken: string | null = null;

/** After `stopPush` the phone has no token, so it gets a new one. */
const findToken = async () => {
  const { payload: token } = await store.dispatch(actions.loadToken());
  if (!token && (await permissions.notifications()) === 'granted') await push.requestPermissions();
};

/** Registers the device as soon as both the user and the push token are known. */
const followSignIn = () => {
  const userId = signedInUser();
  const token = selectors.tokenSelector(store.getState());
  const isSomebodyElse = userId !== lastUser;
  lastUser = userId;
  if (isSomebodyElse || !token) registeredToken = null;
  if (isSomebodyElse && userId && !token) findToken().catch(() => undefined);
  if (!userId || !token || token === registeredToken) return;
  registeredToken = token;
  register(token).catch(() => undefined);
};

/** A registration that stays would show the patient's notifications to whoever has the phone next. */
const stopPush = async () => {
  await store.dispatch(actions.clearToken());
  await push.abandonPermissions();
};

/** The sign-out doesn't wait longer than 3 s, and the token must be gone by then. */
const LONGEST_WITHDRAWAL = 2500;

const withdrawRegistration = async () => {
  const deviceToken = await keyValueStore.get(StorageKeys.PUSH_TOKEN);
  if (deviceToken) await withinTime(LONGEST_WITHDRAWAL, deregisterDevice(deviceToken)).catch(stopPush);
};

const manager = new NotificationManager();

store.subscribe(followSignIn);
onAccountLeaving(withdrawRegistration);
push.configure({
  onRegister: manager.handleRegister,
  onRegistrationError: manager.handleRegistrationError,
  onNotification: manager.handleNotification,
});

export default manager;
