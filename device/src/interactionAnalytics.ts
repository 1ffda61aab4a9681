/*
 * Passes events, the user's id and user properties to Firebase Analytics, with each call run
 * inside `quietly`, which also covers the lookup of the analytics instance.
 */
import { getAnalytics, logEvent, setUserId, setUserProperty } from '@react-native-firebase/analytics';
import type { InteractionAnalytics } from './analytics.types';
import { quietly } from './quietly';

export const interactionAnalytics: InteractionAnalytics = {
  logEvent: (name, parameters) => quietly(() => logEvent(getAnalytics(), name, parameters)),
  setUserId: id => quietly(() => setUserId(getAnalytics(), id)),
  setUserProperty: (name, value) => quietly(() => setUserProperty(getAnalytics(), name, value)),
};
