import { NavigationContext } from '@react-navigation/native';
import { use, useEffect } from 'react';

/** Calls `onLeft`, which mustn't change, whenever this screen is left or covered by another one. */
export const useOnScreenLeft = (onLeft: () => void) => {
  const navigation = use(NavigationContext);
  useEffect(() => {
    const stopListening = navigation?.addListener('blur', onLeft);
    return () => {
      stopListening?.();
      // A screen that closes without an animation unmounts before its "blur".
      onLeft();
    };
  }, [navigation, onLeft]);
};
