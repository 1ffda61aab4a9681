import type { InMemoryCache } from '@apollo/client';
import { keyValueStore, secureRandom } from '@wren/device';
import { patientOf } from './configuration';
import { forgetUnstoredMarks, removeAllMarks, storeMarks, unstoredMarks } from './expiryMarks';

const CACHE = 'apollo-cache-persist';
/** The owner of the stored cache: a digest of the patient's id, never the id itself. */
const OWNER = 'LAST_USED_AUTH_TOKEN';
/** Android can't read a larger value; the persistor deletes a cache that grows beyond it. */
const MAX_SIZE = 2 * 1024 * 1024;
/** Strings this long are Base64 documents, which are refetched when opened. */
const DOCUMENT_LENGTH = 20_000;

const withoutDocuments = async (records: unknown) =>
  JSON.stringify(records, (_, value) =>
    typeof value === 'string' && value.length > DOCUMENT_LENGTH ? undefined : value,
  );

const digest = async (text: string) =>
  Array.from(await secureRandom.sha256(text), byte => byte.toString(16).padStart(2, '0')).join('');

/** Deletes the persisted cache of the patient's records. */
export const purgeStoredCache = async () => {
  await Promise.all([keyValueStore.remove(CACHE), keyValueStore.remove(OWNER), removeAllMarks()]);
};

/** Restores this patient's cache and persists it from now on; returns a stop function. */
export const persistCache = async (cache: InMemoryCache, authToken: string) => {
  const owner = await digest(patientOf(authToken));
  let marks: [string, string][] = [];
  const { CachePersistor } = await import('apollo3-cache-persist');
  const persistor = new CachePersistor({
    cache,
    key: CACHE,
    storage: {
      getItem: async (key: string) => JSON.parse((await keyValueStore.get(key)) ?? 'null'),
      setItem: async (key: string, value: string) => {
        await keyValueStore.set(key, value);
        await storeMarks(marks);
      },
      removeItem: keyValueStore.remove,
    },
    maxSize: MAX_SIZE,
    // It would write the records as text, only for `withoutDocuments` to parse them again. Its types lack this.
    serialize: false as never,
    persistenceMapper: stored => {
      marks = unstoredMarks();
      return withoutDocuments(stored);
    },
  });
  if ((await keyValueStore.get(OWNER)) === owner) {
    // A corrupt cache counts as empty. Throwing here would leave the persistor writing after a sign-out.
    await persistor.restore().catch(() => {});
  } else {
    await purgeStoredCache();
    await keyValueStore.set(OWNER, owner);
  }
  return () => {
    persistor.pause();
    persistor.remove();
    forgetUnstoredMarks();
  };
};
