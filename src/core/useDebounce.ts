/*
 * Each call of the setter cancels the pending timer and starts a new one, so the value changes,
 * and the component renders, once the calls have paused for `delay`.
 */
import { useCallback, useEffect, useRef, useState } from 'react';

/** A debounced `useState`; the delay is in milliseconds. */
export const useDebounce = <Value>(initialValue: Value, delay: number) => {
  const [value, setValue] = useState(initialValue);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(() => () => clearTimeout(timer.current), []);

  const setLater = useCallback(
    (next: Value) => {
      clearTimeout(timer.current);
      timer.current = setTimeout(() => setValue(next), delay);
    },
    [delay],
  );

  return [value, setLater] as const;
};
