import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { use, useEffect, useRef } from 'react';

/** Where the patient is, seen from the screen that uses the hook. Outside of any screen they are always there. */
export const usePresence = () => {
  const navigation = use(NavigationContext);
  const routeKey = use(NavigationRouteContext)?.key;
  const giveUp = useRef(() => {});
  useEffect(() => () => giveUp.current(), []);

  const isInFront = () => !navigation || navigation.isFocused();

  /** False once the screen is closed or another one covers it; true while the patient is in another tab. */
  const isOpen = () => {
    const state = navigation?.getState();
    return !state || state.routes[state.index].key === routeKey;
  };

  /** Resolves with false if the screen closes before the patient returns to it. */
  const whenInFront = () =>
    new Promise<boolean>(resolve => {
      if (isInFront()) return resolve(true);
      giveUp.current = () => resolve(false);
      const stopListening = navigation?.addListener('focus', () => {
        stopListening?.();
        resolve(true);
      });
    });

  return { isInFront, isOpen, whenInFront };
};
