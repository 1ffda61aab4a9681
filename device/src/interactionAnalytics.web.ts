/*
 * Hands analytics to `report` as JSON for the server's `/analytics` path; the three kinds of entry
 * differ only in their keys.
 */
import type { InteractionAnalytics } from './analytics.types';
import { report } from './report.web';
import { serverUrl } from './world.web';

const send = (entry: Record<string, unknown>) => report(`${serverUrl}/analytics`, JSON.stringify(entry));

export const interactionAnalytics: InteractionAnalytics = {
  logEvent: (event, parameters = {}) => send({ event, parameters }),
  setUserId: userId => send({ userId }),
  setUserProperty: (property, value) => send({ property, value }),
};
