import { keyValueStore } from '@wren/device';

const PREFIX = 'cache-';

/** The storage key of the expiry time for an operation with these variables. */
export const getCacheKey = (operationName: string, variables?: object) =>
  `${PREFIX}${operationName}-${variables ? JSON.stringify(variables) : ''}`;

/**
 * Marks of answers that aren't stored yet. They get stored after them: a mark alone would let the next start show what
 * was there before.
 */
const unstored = new Map<string, string>();

export const isFresh = async (key: string) => {
  const until = unstored.get(key) ?? (await keyValueStore.get(key));
  // A mark without a time never expires.
  return until !== null && !(Date.now() > Date.parse(until));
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

/** The next use of the query asks the network. */
export const markQueryAsExpired = (operationName: string, variables?: object) =>
  removeMark(getCacheKey(operationName, variables));

const removeMarks = async (shouldGo: (key: string) => boolean | Promise<boolean>) => {
  const keys = [...unstored.keys(), ...(await keyValueStore.keys())].filter(key => key.startsWith(PREFIX));
  await Promise.all(keys.map(async key => (await shouldGo(key)) && removeMark(key)));
};

/** All marks of one operation, whatever its variables. */
export const markOperationAsExpired = (operationName: string) =>
  removeMarks(key => key.startsWith(getCacheKey(operationName)));

export const removeAllMarks = () => removeMarks(() => true);

export const removeExpiredMarks = () => removeMarks(async key => !(await isFresh(key)));
