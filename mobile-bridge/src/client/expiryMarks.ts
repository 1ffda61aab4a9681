import { keyValueStore } from '@wren/device';

const PREFIX = 'cache-';

/** In milliseconds. */
export const LONGEST_FRESHNESS = 15 * 60_000;

export const getCacheKey = (operationName: string, variables?: object) =>
  `${PREFIX}${operationName}-${variables ? JSON.stringify(variables) : ''}`;

/**
 * Marks whose responses aren't persisted yet. They are stored after the response: a mark alone would make the
 * next launch treat stale data as fresh.
 */
const unstored = new Map<string, string>();

export const isFresh = async (key: string) => {
  const until = unstored.get(key) ?? (await keyValueStore.get(key));
  const timeLeft = Date.parse(until ?? '') - Date.now();
  // More time than any mark is given means that the device's clock was set back.
  return timeLeft >= 0 && timeLeft <= LONGEST_FRESHNESS;
};

export const markAsFresh = (key: string, duration: number) => {
  unstored.set(key, new Date(Date.now() + duration).toISOString());
};

export const unstoredMarks = () => [...unstored];

/** Stores the marks whose responses are now persisted, except those renewed or expired since. */
export const storeMarks = async (marks: [string, string][]) => {
  for (const [key, until] of marks) {
    if (unstored.get(key) !== until) continue;
    await keyValueStore.set(key, until);
    unstored.delete(key);
  }
};

export const forgetUnstoredMarks = () => unstored.clear();

const removeMark = (key: string) => {
  unstored.delete(key);
  return keyValueStore.remove(key);
};

/** The next use of the query goes to the network. */
export const markQueryAsExpired = (operationName: string, variables?: object) =>
  removeMark(getCacheKey(operationName, variables));

const removeMarks = async (shouldGo: (key: string) => boolean | Promise<boolean>) => {
  const keys = [...unstored.keys(), ...(await keyValueStore.keys())].filter(key => key.startsWith(PREFIX));
  await Promise.all(keys.map(async key => (await shouldGo(key)) && removeMark(key)));
};

/** Expires an operation for all variables. */
export const markOperationAsExpired = (operationName: string) =>
  removeMarks(key => key.startsWith(getCacheKey(operationName)));

export const removeAllMarks = () => removeMarks(() => true);

export const removeExpiredMarks = () => removeMarks(async key => !(await isFresh(key)));
