import type { Page, Request } from '@playwright/test';
import { decodeJwt } from 'jose';

/* Every place where a patient's data could be left behind, each as one searchable string. */

/** The page's texts and the values of its fields, hidden screens included. */
export const onScreen = (page: Page) =>
  page.evaluate(() => {
    const fields = document.querySelectorAll<HTMLInputElement>('input, textarea');
    return [document.body.textContent, ...Array.from(fields, field => field.value)].join('\n');
  });

const withOpenTokens = (text: string) =>
  text.replace(/eyJ[\w-]+\.[\w-]+\.[\w-]+/g, token => JSON.stringify(decodeJwt(token)));

export const inRequest = (request: Request) =>
  withOpenTokens([request.url(), request.headers().authorization, request.postData()].join(' '));

/** Runs in the page. Reads the format of the browser's `encryptedStore`. */
const readStorage = async () => {
  const done = <T>(request: IDBRequest<T>) =>
    new Promise<T>(resolve => request.addEventListener('success', () => resolve(request.result)));
  const [{ name = '' }, ...others] = await indexedDB.databases();
  if (others.length) throw new Error('IndexedDB holds more than the key of the encrypted store');
  const key = await done(
    (await done(indexedDB.open(name))).transaction('keys').objectStore('keys').get('store'),
  );

  const decrypt = async (sealed: string) => {
    const bytes = Uint8Array.from(atob(sealed), char => char.charCodeAt(0));
    const cipher = { name: 'AES-GCM', iv: bytes.subarray(0, 12) };
    return new TextDecoder().decode(await crypto.subtle.decrypt(cipher, key, bytes.subarray(12)));
  };
  const entries = [...Object.entries(localStorage), ...Object.entries(sessionStorage)];
  const lines = entries.map(
    async ([name, value]) => `${name} ${name.includes('/secrets/') ? await decrypt(value) : value}`,
  );
  return (await Promise.all(lines)).join('\n');
};

/** Decrypted, and with the claims of each token. */
export const inStorage = async (page: Page) => withOpenTokens(await page.evaluate(readStorage));

/** Call it before the page opens. The function it resolves to counts the picked and written files that are kept. */
export const watchFiles = async (page: Page) => {
  await page.addInitScript(() => {
    const keptFiles = new Set<string>();
    const { createObjectURL, revokeObjectURL } = URL;
    URL.createObjectURL = file => {
      const address = createObjectURL(file);
      keptFiles.add(address);
      return address;
    };
    URL.revokeObjectURL = address => {
      keptFiles.delete(address);
      revokeObjectURL(address);
    };
    Object.assign(globalThis, { keptFiles });
  });
  return () => page.evaluate<number>('keptFiles.size');
};
