import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { use, useEffect, useRef } from 'react';

/** Where the patient is, seen from the screen that uses the hook. Outside of any screen they are always there. */
export const usePresence = () => {
  const navigation = use(NavigationContext);
  const routeKey = use(NavigationRouteContext)?.key;
  const giveUp = useRef(() => {});
  useEffect(() => () => giveUp.current(), []);

  const isInFront = () => !navigation || navigation.isFocused();

  /** Whether this screen is closed or has another one on top, in whichever navigator. Another tab doesn't cover it. */
  const isCovered = () => {
    if (!navigation || isInFront()) return false;
    const { type, routes, index } = navigation.getState();
    if (type !== 'tab' && routes[index].key !== routeKey) return true;
    // Else the outermost navigator that shows something else decides.
    let outermost: Pick<typeof navigation, 'getParent' | 'getState'> = navigation;
    for (let next = navigation.getParent(); next && !next.isFocused(); next = next.getParent())
      outermost = next;
    return outermost.getState().type !== 'tab';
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

  return { isInFront, isCovered, whenInFront };
};
