import { type NavigationAction, NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { use, useCallback, useEffect, useRef, useState } from 'react';
import { WriteScopeContext } from './WriteScope';
import { currentAccount, sendInTurn } from './writes';

/** A service that doesn't answer must not lock the patient in. */
const LONGEST_HOLD = 5000;

interface Outcome<Result> {
  /** Tells the patient and tidies up, wherever they are by now. */
  onDone?: (result: Result, hasLeft: boolean) => unknown;
  /** Tells the patient. For one who has left, the notice must say what it is about. */
  onFailure: (error: unknown, hasLeft: boolean) => unknown;
  /** Opens the next step, unless the patient has left this one. */
  goOn?: (result: Result) => unknown;
  /** Takes the change back for a patient who has left. With it, leaving doesn't wait for the answer. */
  undo?: (result: Result) => unknown;
}

interface Write {
  mayLeave: boolean;
  /** Set once the patient wants to leave. */
  leave?: () => void;
  /** Set while the next step waits for the patient to return from another tab. */
  abandon?: () => void;
  /** Lets the screen take input and further presses. */
  stop: () => void;
}

const letGo = (write: Write) => {
  if (write.mayLeave) return;
  write.mayLeave = true;
  write.leave?.();
  write.stop();
};

/**
 * For a press that changes something at a service. Until the answer is there, the screen takes no other press, its
 * fields are locked, and leaving waits; it then happens instead of `goOn`. Who opened another tab meanwhile goes on
 * when they return. Changes to the same `subject` are sent one after the other.
 */
export const useWrite = (subject?: string) => {
  const navigation = use(NavigationContext);
  const routeKey = use(NavigationRouteContext)?.key;
  const scope = use(WriteScopeContext);
  const current = useRef<Write>(undefined);
  const [isWriting, setIsWriting] = useState(false);

  /** For a button that leads back within the screen: it waits like any other way to leave. */
  const leave = useCallback(
    (go: () => unknown) => {
      const own = current.current;
      if (!own || own.mayLeave) return go();
      if (!own.leave) {
        scope.setIsFinishing(true);
        setTimeout(() => letGo(own), LONGEST_HOLD);
      }
      own.leave = () => {
        scope.setIsFinishing(false);
        go();
      };
    },
    [scope],
  );

  useEffect(() => {
    const stopListening = navigation?.addListener('beforeRemove', event => {
      if (!current.current || current.current.mayLeave) return;
      event.preventDefault();
      // Without its symbol keys, which would keep it from the listeners that it has already reached.
      const action = Object.fromEntries(Object.entries(event.data.action)) as NavigationAction;
      leave(() => navigation.dispatch(action));
    });
    return () => {
      stopListening?.();
      current.current?.abandon?.();
    };
  }, [leave, navigation]);

  const isInFront = () => !navigation || navigation.isFocused();

  /** False once the screen is closed or another one covers it; true while the patient is in another tab. */
  const isOpen = () => {
    const state = navigation?.getState();
    return !state || state.routes[state.index].key === routeKey;
  };

  /** Resolves with false if the screen closes before the patient returns to it. */
  const whenInFront = (own: Write) =>
    new Promise<boolean>(resolve => {
      if (isInFront()) return resolve(true);
      own.mayLeave = true;
      own.abandon = () => resolve(false);
      const stopListening = navigation?.addListener('focus', () => {
        stopListening?.();
        resolve(true);
      });
    });

  const write = async <Result>(
    request: () => Promise<Result>,
    { onDone, onFailure, goOn, undo }: Outcome<Result>,
  ) => {
    if (current.current) return;
    const account = currentAccount();
    const unlock = scope.lock();
    const stop = () => {
      if (current.current !== own) return;
      current.current = undefined;
      setIsWriting(false);
      unlock();
    };
    const own: Write = { mayLeave: Boolean(undo), stop };
    current.current = own;
    setIsWriting(true);

    const change = async () => {
      const result = await request();
      if (undo && !isInFront()) await undo(result);
      return result;
    };
    const finish = async () => {
      const answer = await sendInTurn(change, subject).then(
        result => ({ result }),
        error => ({ error }),
      );
      const hasLeft = Boolean(own.leave) || !isInFront();
      if ('error' in answer || own.leave || !isOpen() || (undo && hasLeft)) {
        stop();
        letGo(own);
        return 'error' in answer ? onFailure(answer.error, hasLeft) : onDone?.(answer.result, hasLeft);
      }
      onDone?.(answer.result, hasLeft);
      const isBack = await whenInFront(own);
      stop();
      if (isBack && account === currentAccount()) return goOn?.(answer.result);
    };
    await Promise.race([finish(), account.left]);
    // After a sign-out nothing is left to leave.
    own.mayLeave = true;
    stop();
  };

  return { write, isWriting, leave };
};
