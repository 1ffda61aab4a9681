import { keyValueStore } from '@wren/device';

const PREFIX = 'cache-';

/** Under this key stands until when the answer to an operation with these variables counts as fresh. */
export const getCacheKey = (operationName: string, variables?: object) =>
  `${PREFIX}${operationName}-${variables ? JSON.stringify(variables) : ''}`;

export const isFresh = async (key: string) => {
  const until = await keyValueStore.get(key);
  // A mark that names no moment never runs out.
  return until !== null && !(Date.now() > Date.parse(until));
};

export const markAsFresh = (key: string, duration: number) =>
  keyValueStore.set(key, new Date(Date.now() + duration).toISOString());

/** The next use of the query asks the network. */
export const markQueryAsExpired = (operationName: string, variables?: object) =>
  keyValueStore.remove(getCacheKey(operationName, variables));

const removeMarks = async (shouldGo: (key: string) => boolean | Promise<boolean>) => {
  const keys = (await keyValueStore.keys()).filter(key => key.startsWith(PREFIX));
  await Promise.all(keys.map(async key => (await shouldGo(key)) && keyValueStore.remove(key)));
};

/** All marks of one operation, whatever its variables. */
export const markOperationAsExpired = (operationName: string) =>
  removeMarks(key => key.startsWith(getCacheKey(operationName)));

export const removeAllMarks = () => removeMarks(() => true);

export const removeExpiredMarks = () => removeMarks(async key => !(await isFresh(key)));
