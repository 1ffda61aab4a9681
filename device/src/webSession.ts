import {
  getCustomTabsSupportingBrowsersAsync,
  openAuthSessionAsync,
  openBrowserAsync,
} from 'expo-web-browser';
import { Platform } from 'react-native';
import { returnAddress } from './returnAddress';
import type { WebSession } from './webSession.types';

const LOOK = {
  showTitle: false,
  enableBarCollapsing: true,
  enableDefaultShareMenuItem: false,
  showInRecents: true,
  dismissButtonStyle: 'close',
} as const;

const PRIVATE = { ...LOOK, preferEphemeralSession: true };

const open: WebSession['open'] = async pageAddress => {
  const end = await openAuthSessionAsync(await pageAddress, returnAddress, PRIVATE);
  return end.type === 'success' && 'url' in end ? { type: 'success', url: end.url } : { type: 'dismiss' };
};

export const webSession: WebSession = {
  returnAddress,
  open,
  reopen: open,
  canOpen: () => true,
  finishHere: () => false,
  isAvailable: async () =>
    Platform.OS !== 'android' || (await getCustomTabsSupportingBrowsersAsync()).browserPackages.length > 0,
  async show(pageAddress, options) {
    await openBrowserAsync(pageAddress, { ...LOOK, ...options });
  },
  async showPrivately(pageAddress) {
    await openAuthSessionAsync(pageAddress, null, PRIVATE);
  },
};
