import { forgetAccount } from '../accountCleanup';
import handler from './NotificationHandler';

const parent = {
  getState: () => ({ routeNames: ['Messages'] }),
  getParent: () => undefined,
  navigate: jest.fn(),
};
const navigation = {
  getState: () => ({ routeNames: ['Dashboard'] }),
  getParent: () => parent,
  navigate: jest.fn(),
};
const showToast = jest.fn(() => '');
const arrive = (body: string, opened = false, route?: string) =>
  handler.handleNotification({ body, data: { route }, opened });

beforeEach(() => {
  handler.disable();
  jest.clearAllMocks();
});

it('shows notifications in their order once the app is unlocked', () => {
  arrive('first');
  arrive('second');
  expect(showToast).not.toHaveBeenCalled();
  handler.enable(navigation, showToast, () => {});
  arrive('third');
  expect(showToast.mock.calls).toEqual([
    [{ content: 'first' }],
    [{ content: 'second' }],
    [{ content: 'third' }],
  ]);
});

it('shows the next patient nothing that was meant for the last one', async () => {
  arrive('Your results are in');
  await forgetAccount();
  handler.enable(navigation, showToast, () => {});
  expect(showToast).not.toHaveBeenCalled();
});

it('goes to a screen only where the app knows it', () => {
  handler.enable(navigation, showToast, () => {});
  arrive('New message', true, 'Messages');
  arrive('New message', true, 'Elsewhere');
  arrive('New message', false, 'Messages');
  expect(navigation.navigate.mock.calls).toEqual([['Messages']]);
  expect(showToast).toHaveBeenCalledTimes(1);
});
