import { useEffect, useReducer } from 'react';
import { AppState } from 'react-native';

const MINUTE = 60_000;

/** Re-renders the caller each minute and on each return to the foreground. */
export const useRerenderEachMinute = () => {
  const [, redraw] = useReducer((times: number) => times + 1, 0);

  useEffect(() => {
    const timer = setInterval(redraw, MINUTE);
    const subscription = AppState.addEventListener('change', state => state === 'active' && redraw());
    return () => {
      clearInterval(timer);
      subscription.remove();
    };
  }, []);
};
