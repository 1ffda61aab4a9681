import type { InMemoryCache, NormalizedCacheObject } from '@apollo/client';
import { keyValueStore, secureRandom } from '@wren/device';
import { CachePersistor } from 'apollo3-cache-persist';
import { patientOf } from './configuration';
import { removeAllMarks } from './expiryMarks';

const CACHE = 'apollo-cache-persist';
/** Whose the stored cache is: the digest of the patient's id, never the id itself. */
const OWNER = 'LAST_USED_AUTH_TOKEN';
/** Android reads no more than this of one value; the facility deletes what grows larger. */
const MAX_SIZE = 2 * 1024 * 1024;
/** Texts of this length are documents in Base64, which are asked for again when they are opened. */
const DOCUMENT_LENGTH = 20_000;

const withoutDocuments = async (stored: string) =>
  JSON.stringify(JSON.parse(stored) as NormalizedCacheObject, (_, value) =>
    typeof value === 'string' && value.length > DOCUMENT_LENGTH ? undefined : value,
  );

const digest = async (text: string) =>
  Array.from(await secureRandom.sha256(text), byte => byte.toString(16).padStart(2, '0')).join('');

export const purgeStoredCache = async () => {
  await Promise.all([keyValueStore.remove(CACHE), keyValueStore.remove(OWNER), removeAllMarks()]);
};

/** Fills the cache with what this patient saw last, and keeps it stored from now on; returns the end of that. */
export const persistCache = async (cache: InMemoryCache, authToken: string) => {
  const persistor = new CachePersistor({
    cache,
    key: CACHE,
    storage: {
      getItem: keyValueStore.get,
      setItem: (key: string, value: string) => keyValueStore.set(key, value),
      removeItem: keyValueStore.remove,
    },
    maxSize: MAX_SIZE,
    persistenceMapper: withoutDocuments,
  });
  const owner = await digest(patientOf(authToken));
  if ((await keyValueStore.get(OWNER)) === owner) {
    await persistor.restore();
  } else {
    await purgeStoredCache();
    await keyValueStore.set(OWNER, owner);
  }
  return () => {
    persistor.pause();
    persistor.remove();
  };
};
