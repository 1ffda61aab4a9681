import type { InteractionAnalytics } from './analytics.types';
import { report } from './report.web';
import { servingAddress } from './world.web';

const send = (entry: Record<string, unknown>) => report(`${servingAddress}/analytics`, JSON.stringify(entry));

export const interactionAnalytics: InteractionAnalytics = {
  logEvent: (event, parameters = {}) => send({ event, parameters }),
  setUserId: userId => send({ userId }),
  setUserProperty: (property, value) => send({ property, value }),
};
