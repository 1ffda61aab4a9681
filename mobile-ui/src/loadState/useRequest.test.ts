import { act, renderHook } from '@testing-library/react-native';
import { useRequest } from './useRequest';

const error = new Error('Network request failed');

/** Renders the hook with a request that each test settles itself. */
const setUp = (options?: Parameters<typeof useRequest>[1]) => {
  const requests: { signal: AbortSignal; resolve: (data: string) => void; reject: (error: Error) => void }[] =
    [];
  const newLoad = () => (signal: AbortSignal) =>
    new Promise<string>((resolve, reject) => requests.push({ signal, resolve, reject }));
  const { result, rerender, unmount } = renderHook(
    ({ load }: { load?: ReturnType<typeof newLoad> }) => useRequest(load, options),
    { initialProps: { load: newLoad() } },
  );
  return {
    requests,
    shown: () => {
      const { data, error, loading } = result.current;
      return { data, error, loading };
    },
    refetch: () => act(() => void result.current.refetch()),
    change: () => rerender({ load: newLoad() }),
    skip: () => rerender({ load: undefined }),
    resolve: (at: number, data: string) => act(async () => requests[at].resolve(data)),
    reject: (at: number) => act(async () => requests[at].reject(error)),
    unmount,
  };
};

test('only the latest request counts, and the last result stays until it settles', async () => {
  const { requests, shown, refetch, change, skip, resolve, reject, unmount } = setUp();
  expect(shown()).toEqual({ loading: true });
  change();
  await resolve(1, 'second');
  await resolve(0, 'first');
  expect(shown()).toEqual({ data: 'second', loading: false });

  refetch();
  expect(shown()).toEqual({ data: 'second', loading: true });
  await reject(2);
  expect(shown()).toEqual({ data: 'second', error, loading: false });
  refetch();
  expect(shown()).toEqual({ data: 'second', error, loading: true });
  await resolve(3, 'fourth');
  expect(shown()).toEqual({ data: 'fourth', loading: false });

  skip();
  expect(shown()).toEqual({ loading: false });
  change();
  expect(shown()).toEqual({ loading: true });
  unmount();
  expect(requests.map(({ signal }) => signal.aborted)).toEqual([true, true, true, true, true]);
});

test('without `keepsLast` each request starts with no result', async () => {
  const { shown, refetch, change, resolve, reject } = setUp({ keepsLast: false });
  await resolve(0, 'first');
  expect(shown()).toEqual({ data: 'first', loading: false });
  change();
  expect(shown()).toEqual({ loading: true });
  await reject(1);
  expect(shown()).toEqual({ error, loading: false });
  refetch();
  expect(shown()).toEqual({ loading: true });
});
