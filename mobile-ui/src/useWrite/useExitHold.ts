import {
  findFocusedRoute,
  type NavigationAction,
  NavigationContext,
  StackActions,
} from '@react-navigation/native';
import { type ContextType, use, useCallback, useEffect, useRef } from 'react';
import { WriteScopeContext } from './WriteScope';

/** A service that doesn't answer must not lock the patient in. */
const LONGEST_HOLD = 5000;

interface ExitHold {
  /** Set once the patient wants to leave: does what they asked for last. */
  exit?: () => unknown;
  /** Lets the patient leave from now on, and does so if they want to. */
  end: () => void;
  onTimeout: () => void;
}

type Leave = (exit: () => unknown) => unknown;

type Navigation = NonNullable<ContextType<typeof NavigationContext>>;

const frontKey = (navigation: Navigation): string | undefined => {
  const parent = navigation.getParent();
  return parent ? frontKey(parent) : findFocusedRoute(navigation.getState())?.key;
};

/** Returns a function that closes the screen that is in front now, and no other one that has opened by then. */
const closerOf = (navigation: Navigation): (() => void) => {
  const { type, key, routes, index } = navigation.getState();
  const parent = navigation.getParent();
  if (parent && (type !== 'stack' || index === 0)) return closerOf(parent);
  const action = { ...StackActions.pop(), target: key, source: routes[index].key };
  return () => navigation.dispatch(action);
};

/** The `leave` of a screen that is being held open. */
let heldLeave: Leave | undefined;

/** For a way out that isn't navigation, as when a native app closes the package. */
export const exitWhenWritten: Leave = exit => (heldLeave ? heldLeave(exit) : exit());

/** Lets a screen hold back every way out of it: the back button, a swipe, a link, and its own use of `leave`. */
export const useExitHold = () => {
  const navigation = use(NavigationContext);
  const { setIsFinishing } = use(WriteScopeContext);
  const active = useRef<ExitHold>(undefined);

  /** For a button that leads back within the screen: it waits like any other way out. */
  const leave = useCallback<Leave>(
    exit => {
      const held = active.current;
      if (!held) return exit();
      if (!held.exit) {
        setIsFinishing(true);
        setTimeout(held.onTimeout, LONGEST_HOLD);
      }
      held.exit = exit;
    },
    [setIsFinishing],
  );

  // A native app can also close the package without asking, as by its own back gesture.
  useEffect(
    () => () => {
      if (heldLeave === leave) heldLeave = undefined;
    },
    [leave],
  );

  useEffect(
    () =>
      navigation?.addListener('beforeRemove', event => {
        if (!active.current) return;
        event.preventDefault();
        // React Navigation notes in the action, under a symbol, which screens it has asked. The copy asks them again.
        const action = Object.fromEntries(Object.entries(event.data.action)) as NavigationAction;
        const front = frontKey(navigation);
        const close = closerOf(navigation);
        leave(() => (frontKey(navigation) === front ? navigation.dispatch(action) : close()));
      }),
    [leave, navigation],
  );

  const hold = (onTimeout: () => void) => {
    const held: ExitHold = {
      end: () => {
        if (active.current !== held) return;
        active.current = undefined;
        heldLeave = undefined;
        setIsFinishing(false);
        held.exit?.();
      },
      onTimeout,
    };
    active.current = held;
    heldLeave = leave;
    return held;
  };

  return { hold, leave };
};
