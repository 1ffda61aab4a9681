let entries: string[] = [];
let listeners: (() => void)[] = [];

const show = (value: unknown) => {
  try {
    return JSON.stringify(value) ?? String(value);
  } catch {
    return String(value); // an event, which has circular references
  }
};

const set = (next: string[]) => {
  entries = next;
  for (const listener of listeners) listener();
};

export const actionLog = {
  subscribe: (listener: () => void) => {
    listeners = [...listeners, listener];
    return () => {
      listeners = listeners.filter(other => other !== listener);
    };
  },
  entries: () => entries,
  clear: () => set([]),
};

/** Creates a callback that logs each call and its arguments. */
export const action =
  (name: string) =>
  (...received: unknown[]) =>
    set([`${name}(${received.map(show).join(', ')})`, ...entries].slice(0, 50));
