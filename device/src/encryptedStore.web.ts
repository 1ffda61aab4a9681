import { fromBase64, toBase64 } from './base64';
import type { EncryptedStore } from './encryptedStore.types';
import { scoped } from './world.web';

const nameOf = (key: string) => scoped(`secrets/${key}`);

const done = <T>(request: IDBRequest<T>) =>
  new Promise<T>((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });

/**
 * The key never leaves the browser. It is generated before the transaction, which would close during the
 * await.
 */
const openKey = async (): Promise<CryptoKey> => {
  const fresh = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, [
    'encrypt',
    'decrypt',
  ]);
  const opening = indexedDB.open(scoped('keys'));
  opening.onupgradeneeded = () => opening.result.createObjectStore('keys');
  const keys = (await done(opening)).transaction('keys', 'readwrite').objectStore('keys');
  const kept = await done<CryptoKey | undefined>(keys.get('store'));
  if (!kept) await done(keys.put(fresh, 'store'));
  return kept ?? fresh;
};

let opened: Promise<CryptoKey> | undefined;
const key = () => {
  opened ??= openKey().catch(error => {
    opened = undefined;
    throw error;
  });
  return opened;
};

export const encryptedStore: EncryptedStore = {
  async get(name) {
    const kept = localStorage.getItem(nameOf(name));
    if (!kept) return null;
    const storeKey = await key();
    try {
      const bytes = fromBase64(kept);
      const open = { name: 'AES-GCM', iv: bytes.subarray(0, 12) };
      return new TextDecoder().decode(await crypto.subtle.decrypt(open, storeKey, bytes.subarray(12)));
    } catch {
      return null; // the browser lost the key, or the value was altered
    }
  },

  async set(name, value) {
    const iv = crypto.getRandomValues(new Uint8Array(12));
    const sealed = await crypto.subtle.encrypt(
      { name: 'AES-GCM', iv },
      await key(),
      new TextEncoder().encode(value),
    );
    localStorage.setItem(nameOf(name), toBase64(new Uint8Array([...iv, ...new Uint8Array(sealed)])));
  },

  async remove(name) {
    localStorage.removeItem(nameOf(name));
  },
};
