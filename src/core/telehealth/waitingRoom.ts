import { AmwellModule, appLock } from '@wren/device';
import { onAccountLeft } from '#/core/accountCleanup';
import { lookForOpenVisit } from './openVisit';
import { beginVisit, endVisit } from './visitEnd';

let isMissed = false;
let stopListening = () => {};

// After a sign-out the vendor's call never settles, so `joinWaitingRoom` can't stop listening itself.
onAccountLeft(() => {
  stopListening();
  isMissed = false;
});

/** Opens the vendor's waiting room, but not while the app is locked. */
export const joinWaitingRoom = async () => {
  await new Promise<void>(appLock.whenUnlocked);
  stopListening = appLock.onClose(() => {
    isMissed = true;
  });
  beginVisit();
  await AmwellModule.joinWaitingRoom().finally(stopListening);
};

/** Like `joinWaitingRoom`, for a visit that has already begun. */
export const rejoinVisit = () => {
  beginVisit();
  return AmwellModule.rejoinVisit();
};

/** Resolves with whether the visit is cancelled. Throws if that isn't known. */
export const cancelVisit = async () => {
  endVisit();
  try {
    return await AmwellModule.cancelVisit();
  } catch (error) {
    // Perhaps only the answer was lost.
    if ((await lookForOpenVisit()) === 'none') return true;
    throw error;
  }
};

/** Whether the app has locked before a waiting room could open. True only once. */
export const takeMissedWaitingRoom = () => {
  const wasMissed = isMissed;
  isMissed = false;
  return wasMissed;
};
