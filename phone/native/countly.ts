import { json } from 'node:stream/consumers';
import { send } from '../support/network';
import { phone } from './phone';

export class CountlyConfig {
  constructor(readonly server: string) {}
}

let config: CountlyConfig | undefined;
const switches: Record<string, unknown> = {};

/** Reads its flags from the sandbox, so `world.analytics.setSwitches` works. Events aren't sent. */
export const Countly = {
  isInitialized: async () => config !== undefined,
  disablePushNotifications() {},
  initWithConfig(given: CountlyConfig) {
    config = given;
  },
  async updateRemoteConfigForKeysOnly(keys: string[], done: () => void) {
    if (config && phone.isOnline) {
      const query = new URLSearchParams({ keys: JSON.stringify(keys) });
      Object.assign(switches, await send(`${config.server}/o/sdk?${query}`).then(json, () => ({})));
    }
    done();
  },
  getRemoteConfigValueForKey: (key: string, done: (value: unknown) => void) =>
    done(switches[key] ?? 'ConfigKeyNotFound'),
};
