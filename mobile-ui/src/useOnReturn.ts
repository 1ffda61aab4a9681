import { useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';

/** Calls back whenever the app returns to the foreground, maybe days later. */
export const useOnReturn = (callback: () => void) => {
  const onReturn = useEffectEvent(callback);
  useEffect(() => {
    const subscription = AppState.addEventListener('change', state => state === 'active' && onReturn());
    return () => subscription.remove();
  }, []);
};
