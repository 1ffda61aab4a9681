/** The callbacks that hear of a change, as `useSyncExternalStore` needs them. */
export const createListeners = <Args extends unknown[] = []>() => {
  const listeners = new Set<(...args: Args) => void>();
  return {
    notify(...args: Args) {
      for (const listener of listeners) listener(...args);
    },
    /** Returns the unsubscribe function. */
    subscribe(listener: (...args: Args) => void) {
      listeners.add(listener);
      return () => {
        listeners.delete(listener);
      };
    },
  };
};
