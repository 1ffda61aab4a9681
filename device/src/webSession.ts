import {
  dismissAuthSession,
  dismissBrowser,
  getCustomTabsSupportingBrowsersAsync,
  openAuthSessionAsync,
  openBrowserAsync,
} from 'expo-web-browser';
import { AppState, Platform } from 'react-native';
import { appLock, untilSeen } from './appLock';
import { phone } from './phone';
import { quietly } from './quietly';
import { redirectUri } from './redirectUri';
import type { WebSession } from './webSession.types';

const APPEARANCE = {
  showTitle: false,
  enableBarCollapsing: true,
  enableDefaultShareMenuItem: false,
  // In a task of its own, Android would show an abandoned page again in place of the next one.
  createTask: false,
  dismissButtonStyle: 'close',
} as const;

const PRIVATE = { ...APPEARANCE, preferEphemeralSession: true };

// On Android the browser is another app.
if (Platform.OS === 'ios')
  appLock.onClose(() => {
    void quietly(dismissAuthSession);
    void quietly(dismissBrowser);
  });

/** Resolves when the patient is back from another app. */
const untilBack = () =>
  new Promise<void>(resolve => {
    const listener = AppState.addEventListener('change', state => {
      if (state === 'active') resolve(listener.remove());
    });
  });

let isOpen = false;

/**
 * Ignores a second tap. The phone would refuse the sign-in page, which would show as a failed sign-in, and Android would open
 * a payment page twice.
 */
const unlessOpen = async <Result>(show: () => Promise<Result>) => {
  if (isOpen) return undefined;
  isOpen = true;
  return show().finally(() => {
    isOpen = false;
  });
};

const open: WebSession['open'] = async pageAddress => {
  const address = await pageAddress;
  const end = await unlessOpen(() => openAuthSessionAsync(address, redirectUri, PRIVATE));
  return end?.type === 'success' && 'url' in end ? { type: 'success', url: end.url } : { type: 'dismiss' };
};

export const webSession: WebSession = {
  redirectUri,
  open,
  reopen: open,
  canOpen: () => true,
  finishHere: () => false,
  isAvailable: async () =>
    Platform.OS !== 'android' || (await getCustomTabsSupportingBrowsersAsync()).browserPackages.length > 0,
  async show(pageAddress, options) {
    await untilSeen();
    await openBrowserAsync(pageAddress, { ...APPEARANCE, ...options });
  },
  async showPrivately(pageAddress) {
    await untilSeen();
    await unlessOpen(async () => {
      if (!phone?.openPrivateTab) return openAuthSessionAsync(pageAddress, null, PRIVATE);
      const back = untilBack();
      await phone.openPrivateTab(pageAddress);
      return back;
    });
  },
};
