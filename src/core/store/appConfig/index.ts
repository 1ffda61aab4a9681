/*
 * Remembers on the device whether the tutorial was dismissed, and a value about the update prompt,
 * and mirrors both in the store. `appConfigLoad` reads the two keys one after the other and sends
 * each result through its setter. Dismissing the tutorial goes to storage alone, while the update
 * prompt goes to storage and the store together.
 */
import { keyValueStore } from '@wren/device';
import StorageKeys from '#/core/StorageKeys';
import type { Thunk } from '#/core/store/global';
import { mergingReducer } from '#/core/store/mergingReducer';
import { readStored, writeStored } from '#/core/store/persistence';

interface AppConfig {
  /** The first-launch tutorial has been dismissed on this device. */
  appAlreadyLaunch: boolean;
  /** Whether it has been read from storage. */
  isLoaded: boolean;
  appUpdatePrompted?: unknown;
}

type State = { appConfig: AppConfig };

export const types = {
  SET_ALREADY_APP_LAUNCHED: 'APP_CONFIG::SET_ALREADY_APP_LAUNCHED',
  SET_APP_UPDATE_PROMPTED: 'APP_CONFIG::SET_APP_UPDATE_PROMPTED',
} as const;

const setAppLaunched = (appAlreadyLaunch: boolean) => ({
  type: types.SET_ALREADY_APP_LAUNCHED,
  payload: { appAlreadyLaunch, isLoaded: true },
});

const setAppUpdatePrompted = (appUpdatePrompted: unknown) => {
  // An empty value isn't written, so whatever is stored survives it and comes back with the next
  // load.
  if (appUpdatePrompted) writeStored(StorageKeys.APP_UPDATE_PROMPTED, appUpdatePrompted);
  return { type: types.SET_APP_UPDATE_PROMPTED, payload: { appUpdatePrompted } };
};

const appConfigLoad = (): Thunk<Promise<void>> => async dispatch => {
  // `isLoaded` turns true with this first dispatch, before the update prompt has been read, so it
  // vouches for the launch flag alone.
  dispatch(setAppLaunched(Boolean(await readStored(StorageKeys.APP_ALREADY_LAUNCHED))));
  dispatch(setAppUpdatePrompted(await readStored(StorageKeys.APP_UPDATE_PROMPTED)));
};

/**
 * Takes effect at the next launch; the slice isn't updated. Existing installs store this value JSON-encoded
 * twice.
 */
const setAppLaunchedStorage = (appAlreadyLaunch: boolean) => {
  // For `true`, the first pass gives the four characters true and the second adds quotes, so six
  // characters are stored.
  void keyValueStore.set(StorageKeys.APP_ALREADY_LAUNCHED, JSON.stringify(JSON.stringify(appAlreadyLaunch)));
};

export const actions = { setAppLaunched, setAppUpdatePrompted, appConfigLoad, setAppLaunchedStorage };

export const selectors = {
  appConfigSelector: ({ appConfig }: State) => appConfig,
  appAlreadyLaunchedSelector: ({ appConfig }: State) => appConfig.appAlreadyLaunch,
  appConfigIsLoadedSelector: ({ appConfig }: State) => appConfig.isLoaded,
  appUpdatePromptedSelector: ({ appConfig }: State) => appConfig.appUpdatePrompted,
};

const initialState: AppConfig = { appAlreadyLaunch: false, isLoaded: false };

export default mergingReducer(initialState, types);
