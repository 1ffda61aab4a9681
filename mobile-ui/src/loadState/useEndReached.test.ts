import { renderHook } from '@testing-library/react-native';
import { useEndReached } from './useEndReached';

test.each([
  ['of the new rows counts once, when the query is ready', 15, 1],
  ['of the old rows doesn’t count', 9, 0],
])('while the query loads, an end %s', (_, rowCount, fetches) => {
  const fetchNextPage = jest.fn();
  const { result, rerender } = renderHook(
    ({ isLoading, rowCount }: { isLoading: boolean; rowCount: number }) =>
      useEndReached(isLoading, rowCount, fetchNextPage),
    { initialProps: { isLoading: true, rowCount } },
  );
  result.current();
  expect(fetchNextPage).not.toHaveBeenCalled();
  for (const isLoading of [false, true, false]) rerender({ isLoading, rowCount: 15 });
  expect(fetchNextPage).toHaveBeenCalledTimes(fetches);
});
