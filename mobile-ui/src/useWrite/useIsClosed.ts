import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useRef } from 'react';

/**
 * Returns a function that tells whether the patient has closed the screen. One that goes because a link or notification
 * leads elsewhere, which resets the navigators, isn't closed: the patient has turned nothing down.
 */
export const useIsClosed = () => {
  const navigation = use(NavigationContext);
  const isRemoved = useRef(false);

  useEffect(
    () =>
      navigation?.addListener('beforeRemove', event => {
        // Another listener may still hold the screen open.
        void Promise.resolve().then(() => {
          isRemoved.current = !event.defaultPrevented && event.data.action.type !== 'RESET';
        });
      }),
    [navigation],
  );

  return () => isRemoved.current && !navigation?.isFocused();
};
