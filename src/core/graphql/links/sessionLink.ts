import { SetContextLink } from '@apollo/client/link/context';
import { keyValueStore } from '@wren/device';
import StorageKeys from '#/core/StorageKeys';

const SESSION_LENGTH = 3_600_000;

const isRunning = (start: number) => Date.now() - start < SESSION_LENGTH;

/** The fallback when storage fails. */
let inMemory = Number.NaN;

/** The start of the current one-hour session, which is its id for the host endpoint. */
const getSessionId = async () => {
  const stored = Number.parseInt((await keyValueStore.get(StorageKeys.SESSION_ID)) ?? '', 10);
  if (isRunning(stored)) return String(stored);
  if (!isRunning(inMemory)) {
    inMemory = Date.now();
    void keyValueStore.set(StorageKeys.SESSION_ID, String(inMemory));
  }
  return String(inMemory);
};

export const sessionLink = new SetContextLink(async () => ({ session_id: await getSessionId() }));
