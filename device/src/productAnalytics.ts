import Countly from 'countly-sdk-react-native-bridge';
import CountlyConfig from 'countly-sdk-react-native-bridge/CountlyConfig';
import { Platform } from 'react-native';
import type { ProductAnalytics } from './analytics.types';
import { quietly } from './quietly';

export const productAnalytics: ProductAnalytics = {
  async isInitialized() {
    try {
      return await Countly.isInitialized();
    } catch {
      return false;
    }
  },
  initialize: (server, applicationKey) =>
    quietly(() => {
      // Countly would replace the notification delegate of expo-notifications. For Android see plugins/.
      if (Platform.OS === 'ios') Countly.disablePushNotifications();
      return Countly.initWithConfig(new CountlyConfig(server, applicationKey));
    }),
  start: () => quietly(() => Countly.start()),
  recordEvent: (name, segments) =>
    void quietly(() => {
      // The service rejects empty values.
      const filled = Object.entries(segments).filter(
        (entry): entry is [string, string | number | boolean] => entry[1] !== null,
      );
      Countly.events.recordEvent(name, Object.fromEntries(filled));
    }),
  startEvent: name => void quietly(() => Countly.events.startEvent(name)),
  cancelEvent: name => void quietly(() => Countly.events.cancelEvent(name)),
  endEvent: name => void quietly(() => Countly.events.endEvent(name)),
  setUserProperty: (name, value) => quietly(() => Countly.userData.setProperty(name, value)),
  setUserDetails: details => quietly(() => Countly.setUserData(details)),
  fetchSwitch: key =>
    quietly(
      () => new Promise<void>(resolve => Countly.updateRemoteConfigForKeysOnly([key], () => resolve())),
    ),
  switchValue: key => new Promise(resolve => Countly.getRemoteConfigValueForKey(key, resolve)),
};
