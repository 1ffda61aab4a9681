import { SetContextLink } from '@apollo/client/link/context';
import { keyValueStore } from '@wren/device';
import StorageKeys from '../../StorageKeys';

const SESSION_LENGTH = 3_600_000;

/** Holds where the storage doesn't. */
let inMemory: string | null = null;

/** The start of the present hour of use, which names it for the host endpoint. */
const getSessionId = async () => {
  const stored = (await keyValueStore.get(StorageKeys.SESSION_ID)) ?? inMemory;
  const start = Number.parseInt(stored ?? '', 10);
  if (Date.now() - start < SESSION_LENGTH) return String(start);
  inMemory = String(Date.now());
  await keyValueStore.set(StorageKeys.SESSION_ID, inMemory);
  return inMemory;
};

export const sessionLink = new SetContextLink(async () => ({ session_id: await getSessionId() }));
