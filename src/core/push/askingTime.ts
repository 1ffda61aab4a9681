import { keyValueStore } from '@wren/device';
import StorageKeys from '#/core/StorageKeys';

const HALF_A_YEAR = 15_552_000_000;
const { PERMISSION_SKIP_COUNT, PERMISSION_SKIP_TIMESTAMP } = StorageKeys;

const readNumber = async (key: string) => Number(await keyValueStore.get(key)) || 0;

/**
 * Whether a screen may prompt for notifications, given the app-wide count of "not now". From the second one
 * on, no screen prompts again for half a year.
 */
export const isTimeToAsk = async (asksAfter: (skips: number) => boolean) => {
  const [skips, lastSkip] = await Promise.all([
    readNumber(PERMISSION_SKIP_COUNT),
    readNumber(PERMISSION_SKIP_TIMESTAMP),
  ]);
  return skips < 2 ? asksAfter(skips) : Date.now() - lastSkip > HALF_A_YEAR;
};

/** Counts a "not now". */
export const recordSkip = async () => {
  const skips = await readNumber(PERMISSION_SKIP_COUNT);
  await Promise.all([
    keyValueStore.set(PERMISSION_SKIP_COUNT, `${skips + 1}`),
    keyValueStore.set(PERMISSION_SKIP_TIMESTAMP, `${Date.now()}`),
  ]);
};
