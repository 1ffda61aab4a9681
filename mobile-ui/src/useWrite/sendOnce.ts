import { isAnswerLost, untilUserLeaves, userState, withinTime } from '@wren/device';

/** Nobody can tell whether the change was made. */
export class UnclearError extends Error {
  name = 'UnclearError';
}

/** For a notice that must not call a change a failure: its answer was lost, and the service hasn't confirmed it. */
export const isUnclear = (error: unknown) => error instanceof UnclearError || isAnswerLost(error);

interface Change<Result, Before> {
  /** What `find` compares with. The patient waits for it, so it must resolve soon. */
  readBefore?: () => Before | Promise<Before>;
  send: (before?: Before) => Promise<Result>;
  /**
   * Asks the service whether it was done: resolves with the result, or with nothing if it wasn't, and rejects if that
   * can't be told. Left out where the service has no such question.
   */
  find?: (before?: Before) => Promise<Result | undefined>;
  /** Whether the change may have been made in spite of the error. */
  isOpen?: (error: unknown) => boolean;
}

const LONGEST_LOOK = 15_000;
/** What the patient sends again later than this is meant anew, like next month's refill. */
const LONGEST_DOUBT = 60 * 60_000;

/** What was sent without an answer: as the service was before, and when. */
const unanswered = userState(() => new Map<unknown, { before: unknown; sentAt: number }>());

const cannotAsk = () => Promise.reject(new Error('The service can’t be asked'));

/**
 * Sends a change that may have been made although its answer is lost: the service is asked before it counts as failed,
 * and again before the same change is sent another time, even from a screen opened since. Rejects with an `UnclearError`
 * if the service can't tell. `change` is the same value whenever it is the same change.
 */
export const sendOnce = async <Result, Before = undefined>(
  change: unknown,
  { readBefore, send, find = cannotAsk, isOpen = isAnswerLost }: Change<Result, Before>,
) => {
  const lost = unanswered();
  const last = lost.get(change) as { before?: Before; sentAt: number } | undefined;
  const earlier = last && Date.now() - last.sentAt < LONGEST_DOUBT ? last : undefined;
  const before = earlier ? earlier.before : await untilUserLeaves((async () => readBefore?.())());
  const look = async () => {
    const found = await untilUserLeaves(withinTime(LONGEST_LOOK, find(before)));
    if (found !== undefined) lost.delete(change);
    return found;
  };

  const found = earlier && (await look().catch(() => undefined));
  if (found !== undefined) return found;
  try {
    const result = await send(before);
    lost.delete(change);
    return result;
  } catch (error) {
    if (!earlier && !isOpen(error)) throw error;
    lost.set(change, { before, sentAt: Date.now() });
    const late = await look().catch(() => {
      // A refusal, too, says nothing about an earlier send.
      throw new UnclearError(undefined, { cause: error });
    });
    if (late === undefined) throw error;
    return late;
  }
};
