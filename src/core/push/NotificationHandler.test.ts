import { forgetAccount } from '#/core/accountCleanup';
import { jump } from '#/core/routing';
import type { ToastItem } from '#/core/toasts';
import handler from './NotificationHandler';

jest.mock('#/core/routing', () => ({ jump: jest.fn() }));

const showToast = jest.fn(({ content }: ToastItem) => `toast ${content}`);
const removeToast = jest.fn();
const enable = () => handler.enable({}, showToast, removeToast);
const arrive = (body: string, opened = false) =>
  handler.handleNotification({ body, data: { route: 'Messages' }, opened });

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
  expect(jump).not.toHaveBeenCalled();
});

it('shows the next patient nothing that was meant for the last one', async () => {
  enable();
  arrive('one');
  handler.disable();
  arrive('two');
  await forgetAccount();
  enable();
  expect(showToast).toHaveBeenCalledTimes(1);
  expect(removeToast).toHaveBeenCalledWith('toast one');
});

it('navigates to the screen of the notification that launched the app', () => {
  arrive('New message', true);
  enable();
  expect(jump).toHaveBeenCalledWith('Messages');
  expect(showToast).not.toHaveBeenCalled();
});
