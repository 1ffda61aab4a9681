import type { KeyValueStore } from './keyValueStore.types';
import { scoped } from './world.web';

const OURS = scoped('settings/');

/** A browser that keeps nothing (a full disk, a private window) throws on each call. */
const unlessFailed = async <T>(step: () => T, otherwise: T): Promise<T> => {
  try {
    return step();
  } catch {
    return otherwise;
  }
};

export const keyValueStore: KeyValueStore = {
  get: key => unlessFailed(() => localStorage.getItem(OURS + key), null),
  set: (key, value) => unlessFailed(() => localStorage.setItem(OURS + key, value), undefined),
  remove: key => unlessFailed(() => localStorage.removeItem(OURS + key), undefined),
  keys: () =>
    unlessFailed(
      () =>
        Object.keys(localStorage)
          .filter(name => name.startsWith(OURS))
          .map(name => name.slice(OURS.length)),
      [],
    ),
};
