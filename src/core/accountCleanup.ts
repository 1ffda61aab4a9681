import { files } from '@wren/device';

/*
 * One phone, several patients: whatever keeps something of a patient's account says here how it is removed.
 * Signing out, and signing in as somebody else, run them all.
 */
type Step = () => unknown;

const LONGEST_GOODBYE = 3000;

const goodbyes = new Set<Step>();
const cleanups = new Set<Step>([files.removeAll]);

/** Returns the unregister function. */
const register = (steps: Set<Step>) => (step: Step) => {
  steps.add(step);
  return () => {
    steps.delete(step);
  };
};

const runAll = (steps: Set<Step>) => Promise.allSettled([...steps].map(async step => step()));

/** For what a service must be told in the patient's name, while the tokens still work. */
export const onAccountLeaving = register(goodbyes);

export const onAccountLeft = register(cleanups);

/** Runs the steps that need the tokens, with a timeout so that a slow one doesn't delay the sign-out. */
export const sayGoodbye = async () => {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const patience = new Promise(resolve => {
    timer = setTimeout(resolve, LONGEST_GOODBYE);
  });
  await Promise.race([runAll(goodbyes), patience]);
  clearTimeout(timer);
};

/** Removes all that the last account left on this phone. A failing step doesn't stop the others. */
export const forgetAccount = async () => {
  await runAll(cleanups);
};
