import { createListeners, untilUserLeaves, userState, withinTime } from '@wren/device';

/** A request that doesn't answer must not hold up later ones for ever. */
const LONGEST_TURN = 60_000;

/** The changes under way, and the kept input. */
const account = userState(() => ({
  changes: new Map<string, Promise<unknown>>(),
  inputs: new Map<string, unknown[]>(),
}));

/** Resolves once no change to the subject is under way. For whatever reads it. */
export const whenWritten = async (subject: string) => {
  const change = account().changes.get(subject);
  if (change) await withinTime(LONGEST_TURN, change).catch(() => {});
};

/** Sends the request after earlier ones about the same subject. Stays unanswered once the patient has signed out. */
export const sendInTurn = <Result>(request: () => Promise<Result>, subject = '') => {
  const { changes } = account();
  const send = async () => {
    if (changes.has(subject)) await untilUserLeaves(whenWritten(subject));
    return request();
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
  return untilUserLeaves(answer);
};

export interface KeptInput {
  /** Names the step, and what it is about. */
  step: string;
  /** Never passwords, codes or card data. */
  values: unknown;
  /** A later change to the step's subject doesn't replace this one, as with messages to one person. */
  isOneOfMany?: boolean;
}

const { notify, subscribe } = createListeners<[step: string]>();

/** Tells of each step whose input is kept. */
export const onInputKept = subscribe;

export const keepInput = ({ step, values, isOneOfMany }: KeptInput) => {
  const { inputs } = account();
  // A step that stays open behind another screen can keep the same text twice.
  const isOther = (kept: unknown) => JSON.stringify(kept) !== JSON.stringify(values);
  const others = isOneOfMany ? inputs.get(step)?.filter(isOther) : undefined;
  inputs.set(step, [...(others ?? []), values]);
  notify(step);
};

export const dropInput = ({ step, values }: KeptInput) => {
  const { inputs } = account();
  inputs.set(step, inputs.get(step)?.filter(other => other !== values) ?? []);
};

/** The latest one. */
export const takeInput = <Values>(step: string) => account().inputs.get(step)?.pop() as Values | undefined;
