import { act, renderHook } from '@testing-library/react-native';
import { AmwellMessagingModule, type AWSDKInboxMessage } from '@wren/device';
import { useFolder } from './useFolder';

const pageFrom = (first: number) =>
  Array.from({ length: 10 }, (_, index) => ({ hash: String(first + index) }) as AWSDKInboxMessage);

const mount = async () => {
  const pending: ((page: AWSDKInboxMessage[]) => void)[] = [];
  jest
    .spyOn(AmwellMessagingModule, 'getInboxFolder')
    .mockImplementation(() => new Promise(resolve => pending.push(resolve)));
  const { result } = renderHook(() => useFolder('inbox'));
  const respond = (request: number, page: AWSDKInboxMessage[]) => act(async () => pending[request](page));
  await act(async () => void result.current.reload());
  await respond(0, pageFrom(0));
  await act(async () => result.current.loadMore());
  return { result, respond, pending };
};

test('a next page that arrives after a reload is dropped', async () => {
  const { result, respond } = await mount();
  await act(async () => void result.current.reload());
  await respond(2, pageFrom(1));
  await respond(1, pageFrom(10));
  expect(result.current.messages).toEqual(pageFrom(1));
});

test('a row that moved onto the next page shows once, and a short page is the last', async () => {
  const { result, respond, pending } = await mount();
  await respond(1, pageFrom(9).slice(0, 3));
  await act(async () => result.current.loadMore());
  expect(result.current.messages).toHaveLength(12);
  expect(pending).toHaveLength(2);
});
