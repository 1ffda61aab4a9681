import { createListeners } from '@wren/device';

/*
 * Story controls: a story calls them during render and gets their current values. The panel below the story
 * lists them, and a change there re-renders the story.
 */
export type Control = { label: string; value: unknown } & (
  | { kind: 'text' | 'toggle' | 'number' | 'list' | 'date' }
  | { kind: 'choice'; options: readonly unknown[] }
);

let controls: Control[] = [];
const { notify, subscribe } = createListeners();
let announced = false;

const announce = () => {
  if (announced) return;
  announced = true;
  // Deferred: this is called during the story's render.
  queueMicrotask(() => {
    announced = false;
    controls = [...controls];
    notify();
  });
};

const ask = <T>(control: Control): T => {
  const known = controls.find(({ label }) => label === control.label);
  if (known) return known.value as T;
  controls.push(control);
  announce();
  return control.value as T;
};

export const panel = {
  subscribe,
  controls: () => controls,
  change: (label: string, value: unknown) => {
    controls = controls.map(control => (control.label === label ? { ...control, value } : control));
    announce();
  },
  clear: () => {
    controls = [];
    announce();
  },
};

export const text = (label: string, value = '') => ask<string>({ kind: 'text', label, value });
export const toggle = (label: string, value: boolean) => ask<boolean>({ kind: 'toggle', label, value });
/** Clamps the value, even if the bounds change after it was typed. */
export const number = (label: string, value: number, { min = -Infinity, max = Infinity } = {}) =>
  Math.min(max, Math.max(min, ask<number>({ kind: 'number', label, value })));
export const choice = <T>(label: string, options: readonly T[], value: T) =>
  ask<T>({ kind: 'choice', label, value, options });
export const slider = (
  label: string,
  value: number,
  { min, max, step = 1 }: Record<'min' | 'max', number> & { step?: number },
) =>
  choice(
    label,
    Array.from({ length: Math.round((max - min) / step) + 1 }, (_, at) =>
      Number((min + at * step).toFixed(2)),
    ),
    value,
  );
export const list = (label: string, value: string[] = []) => ask<string[]>({ kind: 'list', label, value });
export const date = (label: string, value?: Date) => ask<Date | undefined>({ kind: 'date', label, value });
