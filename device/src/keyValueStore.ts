/*
 * Keeps settings in AsyncStorage and turns rejections into plain results: null for a read, an
 * empty list for the keys. A failed write looks like a successful one.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import type { KeyValueStore } from './keyValueStore.types';

export const keyValueStore: KeyValueStore = {
  get: key => AsyncStorage.getItem(key).catch(() => null),
  set: (key, value) => AsyncStorage.setItem(key, value).catch(() => undefined),
  remove: key => AsyncStorage.removeItem(key).catch(() => undefined),
  keys: () =>
    AsyncStorage.getAllKeys().then(
      keys => [...keys],
      () => [],
    ),
};
