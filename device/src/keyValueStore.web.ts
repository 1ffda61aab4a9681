/*
 * Keeps settings in `storage` under a scoped prefix. `keys` selects by that prefix and cuts it
 * off, so its names can be passed straight back to `get`.
 */
import type { KeyValueStore } from './keyValueStore.types';
import { storage } from './storage.web';
import { scoped } from './world.web';

const KEY_PREFIX = scoped('settings/');

export const keyValueStore: KeyValueStore = {
  get: async key => storage.get(KEY_PREFIX + key),
  set: async (key, value) => storage.set(KEY_PREFIX + key, value),
  remove: async key => storage.remove(KEY_PREFIX + key),
  keys: async () =>
    storage
      .names()
      .filter(name => name.startsWith(KEY_PREFIX))
      .map(name => name.slice(KEY_PREFIX.length)),
};
