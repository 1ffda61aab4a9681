import { useState } from 'react';

/** Whether an action is under way, and what wraps a press handler so that this is known. */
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
