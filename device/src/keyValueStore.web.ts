import type { KeyValueStore } from './keyValueStore.types';
import { storage } from './storage.web';
import { scoped } from './world.web';

const OURS = scoped('settings/');

export const keyValueStore: KeyValueStore = {
  get: async key => storage.get(OURS + key),
  set: async (key, value) => storage.set(OURS + key, value),
  remove: async key => storage.remove(OURS + key),
  keys: async () =>
    storage
      .names()
      .filter(name => name.startsWith(OURS))
      .map(name => name.slice(OURS.length)),
};
