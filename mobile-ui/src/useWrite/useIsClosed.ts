import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useRef } from 'react';

/** Returns a function that tells whether the patient has closed the screen. A screen unmounts only after its exit animation. */
export const useIsClosed = () => {
  const navigation = use(NavigationContext);
  const isRemoved = useRef(false);

  useEffect(
    () =>
      navigation?.addListener('beforeRemove', event => {
        // Another listener may still hold the screen open.
        void Promise.resolve().then(() => {
          isRemoved.current = !event.defaultPrevented;
        });
      }),
    [navigation],
  );

  return () => isRemoved.current && !navigation?.isFocused();
};
