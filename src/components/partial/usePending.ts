import { useState } from 'react';

/** Whether an async action is pending, and a wrapper for press handlers that tracks it. */
export const usePending = () => {
  const [isPending, setPending] = useState(false);

  const track = async (result: unknown) => {
    if (!(result instanceof Promise)) return;
    setPending(true);
    try {
      await result;
    } finally {
      setPending(false);
    }
  };

  return { isPending, track };
};
