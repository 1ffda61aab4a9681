import { appUser, untilUserLeaves } from '@wren/device';
import { use, useRef, useState } from 'react';
import { useExitHold } from './useExitHold';
import { useIsClosed } from './useIsClosed';
import { usePresence } from './usePresence';
import { WriteScopeContext } from './WriteScope';
import { dropInput, type KeptInput, keepInput, sendInTurn, takeInput } from './writes';

interface Outcome<Result> {
  /** Tells the patient and tidies up, wherever they are by now. */
  onDone?: (result: Result, hasLeft: boolean) => unknown;
  /** Tells the patient. For one who has left, the notice must say what it is about. */
  onFailure: (error: unknown, hasLeft: boolean) => unknown;
  /** Opens the next step, unless the patient has left this one. */
  goOn?: (result: Result) => unknown;
  /** What the patient typed. If the change fails after they have left, `useKeptInput` returns it when they come back. */
  input?: KeptInput;
  /** Takes the change back for a patient who has closed the step. With it, closing doesn't wait for the answer. */
  undo?: (result: Result) => unknown;
}

/**
 * For a press that changes something at a service. Until the response arrives, the screen ignores further presses, its
 * fields are locked, and closing it waits; it then happens instead of `goOn`. Nor does it go on once another screen
 * covers it. A patient who has opened another tab goes on when they return. Changes to the same `subject` are sent one
 * after the other.
 */
export const useWrite = (subject?: string) => {
  const { lock } = use(WriteScopeContext);
  const isClosed = useIsClosed();
  const { isInFront, isCovered, whenInFront } = usePresence();
  const { hold, leave } = useExitHold();
  const isBusy = useRef(false);
  const lastKept = useRef<KeptInput>(undefined);
  const [isWriting, setIsWriting] = useState(false);

  /** Returns the function that lets the screen take input and presses again. */
  const lockScreen = () => {
    const unlock = lock();
    let isLocked = true;
    isBusy.current = true;
    setIsWriting(true);
    return () => {
      if (!isLocked) return;
      isLocked = false;
      isBusy.current = false;
      setIsWriting(false);
      unlock();
    };
  };

  const write = async <Result>(
    request: () => Promise<Result>,
    { onDone, onFailure, goOn, input, undo }: Outcome<Result>,
  ) => {
    if (isBusy.current) return;
    // The screen was still open behind another one, and sends it again, or what the patient has made of it.
    if (lastKept.current) dropInput(lastKept.current);
    const unlockScreen = lockScreen();
    const release = () => {
      unlockScreen();
      // Last, because the way out may lead back within the screen by a change of its own.
      held?.end();
    };
    const held = undo ? undefined : hold(release);

    const change = async () => {
      const result = await request();
      if (isClosed()) await undo?.(result);
      return result;
    };
    const finish = async () => {
      const answer = await sendInTurn(change, subject).then(
        result => ({ result }),
        error => ({ error }),
      );
      const isLeaving = Boolean(held?.exit);
      const hasLeft = isLeaving || !isInFront();
      if ('error' in answer) {
        if (input && hasLeft) {
          keepInput(input);
          lastKept.current = input;
        }
        release();
        return onFailure(answer.error, hasLeft);
      }

      const { result } = answer;
      if (input && !input.isOneOfMany) takeInput(input.step);
      if (isLeaving || isCovered()) {
        release();
        return onDone?.(result, hasLeft);
      }
      onDone?.(result, hasLeft);
      held?.end();
      const isBack = await untilUserLeaves(whenInFront());
      unlockScreen();
      if (isBack) return goOn?.(result);
    };
    await Promise.race([finish(), appUser.left()]);
    // After a sign-out there is nothing left to leave.
    if (held) held.exit = undefined;
    release();
  };

  return { write, isWriting, leave };
};
