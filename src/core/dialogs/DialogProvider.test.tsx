/*
 * Drives the real provider through its context on fake timers, to check which dialog shows and
 * when. The tests queue dialogs inside `act`, hide or remove them, then move the clock across the
 * 300 ms exit and compare the visible id. The functions come from the first render, so the tests
 * also prove that old copies still act on the current queue.
 */
import { act, renderHook } from '@testing-library/react-native';
import { createElement } from 'react';
import { DialogProvider, useDialog } from '.';

const content = createElement('dialog');

/** Returns the context from the first render, since callers often hold stale closures. */
const openQueue = async () => {
  const { result } = renderHook(useDialog, { wrapper: DialogProvider });
  const { showDialog, hideCurrentDialog, removeDialog } = result.current;
  // Undefined while a dialog animates out as well as when none is queued, since `visible` is false
  // in both cases.
  const shown = () => (result.current.visible ? result.current.currentDialog?.id : undefined);
  const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));
  return { result, showDialog, hideCurrentDialog, removeDialog, shown, pass };
};

beforeEach(() => {
  jest.useFakeTimers();
});
afterEach(() => {
  jest.useRealTimers();
});

test('two dialogs queued together show one after the other', async () => {
  const { result, showDialog, hideCurrentDialog, shown, pass } = await openQueue();
  const [first, second] = await act(async () => [showDialog({ content }), showDialog({ content })]);
  expect(shown()).toBe(first);

  await act(async () => {
    // Both calls find the same dialog at the head and share one hide, so the second dialog isn't
    // lost.
    hideCurrentDialog();
    hideCurrentDialog();
  });
  expect(result.current).toMatchObject({ visible: false, transitioning: true });
  await pass(299);
  expect(shown()).toBeUndefined();
  await pass(1);
  expect(shown()).toBe(second);
  expect(result.current.transitioning).toBe(false);
});

test('a queued dialog is removed at once, the current one animates out', async () => {
  const { result, showDialog, removeDialog, shown, pass } = await openQueue();
  const [first, second, third] = await act(async () => [1, 2, 3].map(() => showDialog({ content })));

  await act(async () => removeDialog(second));
  expect(shown()).toBe(first);
  await act(async () => removeDialog(first));
  await pass(300);
  expect(shown()).toBe(third);
  // An unknown id matches nothing in the queue and starts no exit animation.
  await act(async () => removeDialog('none of them'));
  expect(shown()).toBe(third);
  expect(result.current.transitioning).toBe(false);
});

test('a dialog queued during an exit animation shows once it ends', async () => {
  const { showDialog, hideCurrentDialog, shown, pass } = await openQueue();
  await act(async () => {
    // Nothing is queued yet, but the hide still takes its 300 ms. It removes only the id it noted
    // at the start, so the dialog added meanwhile survives.
    hideCurrentDialog();
  });
  const id = await act(async () => showDialog({ content }));
  expect(shown()).toBeUndefined();
  await pass(300);
  expect(shown()).toBe(id);
});
