import { useState } from 'react';

/** Whether a press's action is pending. `track` takes what its handler returned, a promise or not. */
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
