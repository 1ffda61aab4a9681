/*
 * The first value is there at once. Later, each change cancels the pending timer, so only a value
 * left alone gets through.
 */
import { useEffect, useState } from 'react';

/** Debounces a value by `delay` milliseconds. */
export const useDebounce = <Value>(value: Value, delay: number) => {
  const [debounced, setDebounced] = useState(value);
  useEffect(() => {
    const timer = setTimeout(() => setDebounced(value), delay);
    return () => clearTimeout(timer);
  }, [value, delay]);
  return debounced;
};
