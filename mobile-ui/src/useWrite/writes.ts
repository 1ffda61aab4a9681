import { withinTime } from '@wren/device';
import { useEffect, useState } from 'react';

/** A request that doesn't answer must not hold up later ones for ever. */
const LONGEST_TURN = 60_000;

const startAccount = () => {
  let leave = () => {};
  const left = new Promise<void>(resolve => {
    leave = resolve;
  });
  return { left, leave, changes: new Map<string, Promise<unknown>>(), inputs: new Map<string, unknown>() };
};

/** The changes under way and the kept input of whoever uses the app now. */
let account = startAccount();

export const currentAccount = () => account;

/** For a sign-out: the answers to earlier changes have no effect afterwards. */
export const forgetWrites = () => {
  account.leave();
  account = startAccount();
};

/** Resolves once no change to the subject is under way. For whatever reads it. */
export const whenWritten = async (subject: string) => {
  const change = account.changes.get(subject);
  if (change) await withinTime(LONGEST_TURN, change).catch(() => {});
};

/** Sends the request after earlier ones about the same subject. Stays unanswered once the patient has signed out. */
export const sendInTurn = <Result>(request: () => Promise<Result>, subject = '') => {
  const own = account;
  const { changes } = own;
  const never = new Promise<never>(() => {});
  const send = async () => {
    if (changes.has(subject)) await whenWritten(subject);
    return own === account ? request() : never;
  };
  const answer = send();
  if (subject) {
    const end = answer
      .catch(() => {})
      .then(() => {
        if (changes.get(subject) === end) changes.delete(subject);
      });
    changes.set(subject, end);
  }
  return answer.finally(() => (own === account ? undefined : never));
};

export interface KeptInput {
  /** Names the step, and what it is about. */
  step: string;
  /** Never passwords, codes or card data. */
  values: unknown;
}

const openSteps = new Set<(input: KeptInput) => void>();

export const keepInput = (input: KeptInput) => {
  account.inputs.set(input.step, input.values);
  for (const tellStep of openSteps) tellStep(input);
};

export const takeInput = <Values>(step: string) => {
  const values = account.inputs.get(step) as Values | undefined;
  account.inputs.delete(step);
  return values;
};

/**
 * What was typed into a step whose change failed after the patient had left it: for the step's initial values. A patient
 * who returned before the failure gets it then; it must not replace what they have typed since.
 */
export const useKeptInput = <Values>(step: string) => {
  const [kept, setKept] = useState(() => takeInput<Values>(step));
  useEffect(() => {
    const tellStep = (input: KeptInput) => {
      if (input.step === step) setKept(input.values as Values);
    };
    openSteps.add(tellStep);
    return () => void openSteps.delete(tellStep);
  }, [step]);
  return kept;
};
