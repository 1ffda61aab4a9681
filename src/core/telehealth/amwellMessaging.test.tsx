import { act, renderHook } from '@testing-library/react-native';
import { AmwellMessagingModule } from '@wren/device';
import { forgetAccount } from '#/core/accountCleanup';
import { AmwellMessagingProvider, useAmwellMessaging } from './amwellMessaging';

let mockIsAuthenticated = true;
jest.mock('./useAmwellAuth', () => ({ useAmwellAuth: () => ({ isAuthenticated: mockIsAuthenticated }) }));

const ask = jest.spyOn(AmwellMessagingModule, 'getUnreadMessageCount');
const later = (milliseconds = 0) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
const mount = () => renderHook(useAmwellMessaging, { wrapper: AmwellMessagingProvider });

beforeEach(() => jest.useFakeTimers());

test('the unread count is polled while signed in to the vendor', async () => {
  ask
    .mockResolvedValueOnce(1)
    .mockRejectedValueOnce(new Error('down'))
    .mockResolvedValueOnce(4)
    .mockImplementationOnce(() => new Promise(resolve => setTimeout(resolve, 1000, 9)));
  const { result, rerender } = mount();
  await later(9999);
  expect(result.current.unreadCount).toBe(1);
  await later(1);
  act(result.current.decrementUnreadCount);
  expect(result.current.unreadCount).toBe(0);
  await later(20_000);
  act(result.current.decrementUnreadCount);
  act(() => result.current.begin({}));
  expect(result.current.unreadCount).toBe(3);

  mockIsAuthenticated = false;
  rerender({});
  await later(60_000);
  expect(result.current.unreadCount).toBe(0);
  expect(ask).toHaveBeenCalledTimes(4);
});

test('the draft is cleared on sign-out', async () => {
  mockIsAuthenticated = false;
  const { result } = mount();
  act(() => result.current.setBody('Private'));
  expect(result.current.body).toBe('Private');
  await act(forgetAccount);
  expect(result.current.body).toBeNull();
});
