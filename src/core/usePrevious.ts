import { useEffect, useRef } from 'react';

/** The value from the previous render. */
export const usePrevious = <Value>(value: Value) => {
  const last = useRef<Value>(undefined);
  useEffect(() => {
    last.current = value;
  });
  return last.current;
};
