/*
 * Feeds notifications to the shared handler while it is enabled or disabled, and checks which
 * toasts appear and which are removed when the account is forgotten.
 */
import { forgetAccount } from '#/core/accountCleanup';
import type { ToastItem } from '#/core/toasts';
import handler from './NotificationHandler';

/**
 * Returns an id built from the content, so a test can tell which toast was removed.
 */
const showToast = jest.fn(({ content }: ToastItem) => `toast ${content}`);
const removeToast = jest.fn();
const enable = () => handler.enable({}, showToast, removeToast);
const arrive = (body: string) => handler.handleNotification({ body, data: {}, opened: false });

beforeEach(() => {
  handler.disable();
  jest.clearAllMocks();
});

it('shows notifications in their order once the app is unlocked', () => {
  arrive('first');
  arrive('second');
  expect(showToast).not.toHaveBeenCalled();
  enable();
  arrive('third');
  expect(showToast.mock.calls).toEqual([
    [{ content: 'first' }],
    [{ content: 'second' }],
    [{ content: 'third' }],
  ]);
});

it('shows the next patient nothing that was meant for the last one', async () => {
  enable();
  arrive('one');
  handler.disable();
  // Arrives while disabled and is queued. Forgetting the account empties the queue, so enabling
  // again shows nothing more than the first toast.
  arrive('two');
  await forgetAccount();
  enable();
  expect(showToast).toHaveBeenCalledTimes(1);
  expect(removeToast).toHaveBeenCalledWith('toast one');
});
