import { createListeners } from '@wren/device';

let entries: string[] = [];
const { notify, subscribe } = createListeners();

const show = (value: unknown) => {
  try {
    return JSON.stringify(value) ?? String(value);
  } catch {
    return String(value); // an event, which has circular references
  }
};

const set = (next: string[]) => {
  entries = next;
  notify();
};

export const actionLog = {
  subscribe,
  entries: () => entries,
  clear: () => set([]),
};

/** Creates a callback that logs each call and its arguments. */
export const action =
  (name: string) =>
  (...received: unknown[]) =>
    set([`${name}(${received.map(show).join(', ')})`, ...entries].slice(0, 50));
