import { appLock, appUser, files, webPages, withinTime } from '@wren/device';

/*
 * Several patients may share a phone, so every module that keeps account data registers its clean-up here.
 * All clean-ups run on sign-out, and when a different patient signs in.
 */
type Step = () => unknown;

const LEAVING_TIMEOUT = 3000;

const leavingSteps = new Set<Step>();
const cleanups = new Set<Step>([appLock.forget, files.removeAll]);

/** Returns the unregister function. */
const register = (steps: Set<Step>) => (step: Step) => {
  steps.add(step);
  return () => {
    steps.delete(step);
  };
};

const runAll = (steps: Set<Step>) => Promise.allSettled([...steps].map(async step => step()));

/** For requests that must be sent as the patient, before the tokens are cleared. */
export const onAccountLeaving = register(leavingSteps);

export const onAccountLeft = register(cleanups);

/** Runs the steps that need the tokens, with a timeout so that a slow one doesn't delay the sign-out. */
export const runLeavingSteps = async () => {
  await withinTime(LEAVING_TIMEOUT, runAll(leavingSteps)).catch(() => {});
};

/** Clears all of the previous account's data from the device. A failing step doesn't stop the others. */
export const forgetAccount = async () => {
  appUser.leave();
  await runAll(cleanups);
  // Last, when the account's web pages are closed and can't store anything more.
  await webPages.forget().catch(() => {});
};
