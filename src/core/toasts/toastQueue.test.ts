import { createToastQueue } from './toastQueue';

beforeEach(() => {
  jest.useFakeTimers();
});
afterEach(() => {
  jest.useRealTimers();
});

const open = () => {
  const queue = createToastQueue();
  const shown = () => (queue.getState().visible ? queue.getState().current?.content : undefined);
  return { ...queue, shown };
};

test('toasts show one after the other, each for its duration', () => {
  const { showToast, shown } = open();
  showToast({ content: 'first' });
  showToast({ content: 'second', duration: 1000 });
  showToast({ content: 'third', duration: 0 });

  const timeline = [
    [4999, 'first'],
    [1, undefined],
    [349, undefined],
    [1, 'second'],
    [999, 'second'],
    [1, undefined],
    [350, 'third'],
    [4999, 'third'],
    [1, undefined],
  ] as const;
  for (const [time, content] of timeline) {
    jest.advanceTimersByTime(time);
    expect(shown()).toBe(content);
  }
});

test("queueing another toast restarts the current one's timer", () => {
  const { showToast, removeToast, shown } = open();
  showToast({ content: 'first' });
  jest.advanceTimersByTime(4000);
  showToast({ content: 'second' });
  jest.advanceTimersByTime(4000);
  removeToast('none of them');
  expect(shown()).toBe('first');
  jest.advanceTimersByTime(1350);
  expect(shown()).toBe('second');
});

test('a text that is raised again shows once more, not once for each time', () => {
  const { showToast, shown, getState } = open();
  const failAgain = () => showToast({ content: 'failed' });
  failAgain();
  showToast({ content: 'other' });
  jest.advanceTimersByTime(4000);
  failAgain();
  failAgain();
  expect(getState().queue).toHaveLength(2);
  jest.advanceTimersByTime(4999);
  expect(shown()).toBe('failed');
  jest.advanceTimersByTime(1);
  failAgain();
  jest.advanceTimersByTime(350);
  expect(shown()).toBe('other');
  jest.advanceTimersByTime(5350);
  expect(shown()).toBe('failed');
  jest.advanceTimersByTime(5350);
  expect(getState().queue).toEqual([]);
});

test('a toast is removed by its id, whether visible or queued', () => {
  const { showToast, removeToast, shown, getState } = open();
  const first = showToast({ content: 'first' });
  jest.advanceTimersByTime(1);
  const twins = [showToast({ content: 'second' }), showToast({ content: 'third' })];
  expect(twins[0]).toBe(twins[1]);

  removeToast(twins[0]);
  expect(getState().queue).toHaveLength(1);
  removeToast(first);
  removeToast(first);
  showToast({ content: 'raised while hiding' });
  jest.advanceTimersByTime(350);
  expect(shown()).toBe('raised while hiding');
});
