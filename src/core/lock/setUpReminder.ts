import { keyValueStore } from '@wren/device';
import { getDaysToToday } from '#/core/dates/moments';
import StorageKeys from '#/core/StorageKeys';

const SNOOZE_DAYS = 30;
const LAST_COUNT = 2;

/** Whether the biometric unlock reminder is due: once at first, and once more a month later. */
export const isSetUpReminderDue = async () => {
  const lastChecked = await keyValueStore.get(StorageKeys.BIOMETRIC_PERMISSION_LAST_CHECKED);
  if (!lastChecked) return true;
  const timesPrompted = await keyValueStore.get(StorageKeys.BIOMETRIC_PERMISSION_TIMES_PROMPTED);
  return getDaysToToday(lastChecked) >= SNOOZE_DAYS && Number.parseInt(timesPrompted ?? '', 10) < LAST_COUNT;
};

/** Counts a response to the reminder and suppresses it for a month. */
export const snoozeReminder = async () => {
  const timesPrompted = await keyValueStore.get(StorageKeys.BIOMETRIC_PERMISSION_TIMES_PROMPTED);
  const count = timesPrompted ? Number.parseInt(timesPrompted, 10) + 1 : 1;
  await keyValueStore.set(StorageKeys.BIOMETRIC_PERMISSION_TIMES_PROMPTED, String(count));
  await keyValueStore.set(StorageKeys.BIOMETRIC_PERMISSION_LAST_CHECKED, new Date().toISOString());
};

/** Resets the reminder, as if it had never been shown. */
export const resetReminder = async () => {
  await keyValueStore.remove(StorageKeys.BIOMETRIC_PERMISSION_TIMES_PROMPTED);
  await keyValueStore.remove(StorageKeys.BIOMETRIC_PERMISSION_LAST_CHECKED);
};
