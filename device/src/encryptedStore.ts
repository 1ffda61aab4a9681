import AsyncStorage from '@react-native-async-storage/async-storage';
import {
  AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY,
  deleteItemAsync,
  getItemAsync,
  setItemAsync,
} from 'expo-secure-store';
import { Platform } from 'react-native';
import type { EncryptedStore } from './encryptedStore.types';

/** A token refresh may run while the phone is locked. Secrets are excluded from backups to other devices. */
const OPTIONS = { keychainAccessible: AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };

/** SecureStore keys may contain only letters, digits, ".", "-" and "_". */
const nameOf = (key: string) =>
  key.replace(/[^A-Za-z0-9.-]/g, char => `_${char.charCodeAt(0).toString(16).padStart(4, '0')}`);

/** Some phones reject values over 2048 bytes, and a character takes up to 4, so values are stored in chunks. */
const CHUNK_PATTERN = /[\s\S]{1,500}/gu;

const INSTALLATION = 'installation';
/** Only iOS needs one. */
let installation: string | null = Platform.OS === 'ios' ? null : 'any';

/** iOS keeps the secrets of a deleted app, but whoever installs it again may be somebody else. */
const readInstallation = async () => {
  installation ??= await AsyncStorage.getItem(INSTALLATION);
  if (installation) return installation;
  const begun = String(Date.now());
  await AsyncStorage.setItem(INSTALLATION, begun);
  installation = begun;
  return begun;
};

/**
 * The key itself stores which of two chunk sets is current, its chunk count and its installation. A new value is written
 * to the other set first, so that an interrupted write leaves the old value intact.
 */
const readHead = async (name: string) => {
  const [set, count, owner] = ((await getItemAsync(name, OPTIONS)) ?? '').split('.');
  const names = Array.from({ length: Number(count ?? 0) }, (_, index) => `${name}.${set}.${index}`);
  return { set, names, isOwn: owner === (await readInstallation()) };
};

/** Serialises all reads and writes. */
let last: Promise<unknown> = Promise.resolve();
const inTurn = <T>(step: () => Promise<T>): Promise<T> => {
  const result = last.then(step);
  last = result.catch(() => undefined);
  return result;
};

const removeAll = (names: string[]) => Promise.all(names.map(name => deleteItemAsync(name, OPTIONS)));

export const encryptedStore: EncryptedStore = {
  get: key =>
    inTurn(async () => {
      const { names, isOwn } = await readHead(nameOf(key));
      if (!names.length || !isOwn) return null;
      const pieces = await Promise.all(names.map(name => getItemAsync(name, OPTIONS)));
      return pieces.includes(null) ? null : pieces.join('');
    }),

  set: (key, value) =>
    inTurn(async () => {
      const name = nameOf(key);
      const old = await readHead(name);
      const set = old.set === 'a' ? 'b' : 'a';
      const pieces = value.match(CHUNK_PATTERN) ?? [''];
      await Promise.all(
        pieces.map((piece, index) => setItemAsync(`${name}.${set}.${index}`, piece, OPTIONS)),
      );
      await setItemAsync(name, `${set}.${pieces.length}.${await readInstallation()}`, OPTIONS);
      await removeAll(old.names);
    }),

  remove: key =>
    inTurn(async () => {
      const name = nameOf(key);
      const { names } = await readHead(name);
      await deleteItemAsync(name, OPTIONS);
      await removeAll(names);
    }),
};
