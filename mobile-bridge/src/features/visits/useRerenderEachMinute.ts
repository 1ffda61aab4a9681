import { useOnReturn } from '@wren/mobile-ui';
import { useEffect, useReducer } from 'react';

const MINUTE = 60_000;

/** Re-renders the caller each minute and on each return to the foreground. */
export const useRerenderEachMinute = () => {
  const [, redraw] = useReducer((times: number) => times + 1, 0);

  useEffect(() => {
    const timer = setInterval(redraw, MINUTE);
    return () => clearInterval(timer);
  }, []);
  useOnReturn(redraw);
};
