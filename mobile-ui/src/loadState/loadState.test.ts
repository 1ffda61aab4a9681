import { act, renderHook } from '@testing-library/react-native';
import { loadState } from './loadState';
import { useLoadState } from './useLoadState';

const error = new Error('Network request failed');
const data = {};

test.each([
  ['the first load', 'loading', { loading: true }, undefined],
  ['a skipped query', 'loading', { loading: false }, []],
  ['a cached empty list that is being reloaded', 'loading', { data, loading: true }, []],
  ['a retry', 'loading', { error, loading: true }, undefined],
  ['a failure', 'failed', { error, loading: false }, undefined],
  ['a partial response without the list', 'failed', { data, error, loading: false }, null],
  ['a cached empty list whose reload failed', 'failed', { data, error, loading: false }, []],
  ['an empty list', 'empty', { data, loading: false }, []],
  ['a response without the record', 'empty', { data, loading: false }, undefined],
  ['a balance of 0', 'content', { data, loading: false }, 0],
  ['a list that is being reloaded', 'content', { data, loading: true }, ['visit']],
  ['a list whose reload failed', 'content', { data, error, loading: false }, ['visit']],
])('%s is shown as %s', (_, state, result, content) => {
  expect(loadState(result, content)).toBe(state);
});

test('errorHidesContent hides it only after an error', () => {
  const options = { errorHidesContent: true };
  expect(loadState({ data, error, loading: false }, ['visit'], options)).toBe('failed');
  expect(loadState({ data, loading: true }, ['visit'], options)).toBe('content');
});

test('a retry shows as loading, doesn’t forward the press event, and resolves when the request fails', async () => {
  let fail = (_: Error) => {};
  const refetch = jest.fn(() => new Promise((_, reject) => (fail = reject)));
  const { result } = renderHook(() => useLoadState({ error, loading: false, refetch }, undefined));
  const onPress: (event: object) => Promise<void> = result.current.retry;

  let retried = Promise.resolve();
  act(() => {
    retried = onPress({ type: 'press' });
  });
  expect(result.current.state).toBe('loading');
  expect(refetch).toHaveBeenCalledWith();

  await act(async () => {
    fail(error);
    await retried;
  });
  expect(result.current.state).toBe('failed');
});
