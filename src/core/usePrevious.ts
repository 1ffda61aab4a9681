import { useEffect, useRef } from 'react';

/** The value that the last drawing had. */
export const usePrevious = <Value>(value: Value) => {
  const last = useRef<Value>(undefined);
  useEffect(() => {
    last.current = value;
  });
  return last.current;
};
