/*
 * Opens outgoing addresses and delivers incoming ones through React Native's `Linking`. The launch
 * address and later ones pass the same filter, so a sign-in redirect gives null from `initial` and
 * no call to a subscriber. A failed check in `canOpen` counts as false, while `open` passes its
 * rejection on.
 */
import { Linking } from 'react-native';
import type { Links } from './links.types';
import { redirectUri } from './redirectUri';

/** The sign-in's redirect contains an authorization code, so other listeners don't get it. */
const isDeepLink = (address: string | null): address is string =>
  address !== null && !address.startsWith(redirectUri);

export const links: Links = {
  canOpen: address => Linking.canOpenURL(address).catch(() => false),
  async open(address) {
    await Linking.openURL(address);
  },
  openSettings: () => Linking.openSettings(),
  async initial() {
    const address = await Linking.getInitialURL();
    return isDeepLink(address) ? address : null;
  },
  subscribe(onAddress) {
    const subscription = Linking.addEventListener('url', ({ url }) => {
      if (isDeepLink(url)) onAddress(url);
    });
    return () => subscription.remove();
  },
};
