import type { Page } from '@playwright/test';
import { decodeJwt } from 'jose';
import StorageKeys from '../src/core/StorageKeys';

/** Runs in the page. Writes in the format of the browser's `encryptedStore` and `keyValueStore`. */
const write = async ({ keys, record }: { keys: typeof StorageKeys; record: string }) => {
  const scoped = (name: string) => new URL(name, location.href).pathname;
  const key = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, [
    'encrypt',
    'decrypt',
  ]);
  await new Promise((resolve, reject) => {
    const opening = indexedDB.open(scoped('keys'));
    opening.onerror = reject;
    opening.onupgradeneeded = () => opening.result.createObjectStore('keys');
    opening.onsuccess = () => {
      const transaction = opening.result.transaction('keys', 'readwrite');
      transaction.objectStore('keys').put(key, 'store');
      transaction.oncomplete = resolve;
    };
  });

  const iv = crypto.getRandomValues(new Uint8Array(12));
  const sealed = await crypto.subtle.encrypt({ name: 'AES-GCM', iv }, key, new TextEncoder().encode(record));
  const text = btoa(String.fromCharCode(...iv, ...new Uint8Array(sealed)));
  localStorage.setItem(scoped(`secrets/${keys.AUTH_KEY}`), text);
  localStorage.setItem(scoped(`settings/${keys.APP_ALREADY_LAUNCHED}`), '"true"');
};

/** Seeds the storage of the page's world with what the app stores after its tutorial and a sign-in. */
export const storeSession = (page: Page, tokens: { access_token: string; refresh_token: string }) => {
  const { sub, exp = 0 } = decodeJwt(tokens.access_token);
  const record = JSON.stringify({
    accessToken: tokens.access_token,
    refreshToken: tokens.refresh_token,
    expiresAt: new Date(exp * 1000).toISOString(),
    userId: sub,
  });
  return page.evaluate(write, { keys: StorageKeys, record });
};
