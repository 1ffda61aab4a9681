import { AmwellModule, appLock } from '@wren/device';

let isMissed = false;

/** Opens the vendor's waiting room, but not while the app is locked. */
export const joinWaitingRoom = async () => {
  await new Promise<void>(appLock.whenUnlocked);
  const stopListening = appLock.onClose(() => {
    isMissed = true;
  });
  await AmwellModule.joinWaitingRoom().finally(stopListening);
};

/** Whether the app has locked before a waiting room could open. True only once. */
export const takeMissedWaitingRoom = () => {
  const wasMissed = isMissed;
  isMissed = false;
  return wasMissed;
};
