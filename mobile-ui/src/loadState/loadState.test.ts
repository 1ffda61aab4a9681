import { act, renderHook } from '@testing-library/react-native';
import { loadState } from './loadState';
import { useLoadState } from './useLoadState';

const error = new Error('Network request failed');
const data = {};

test.each([
  ['the first load', { loading: true }, undefined, 'loading'],
  ['a skipped query', { loading: false }, [], 'loading'],
  ['a cached empty list that is being reloaded', { data, loading: true }, [], 'loading'],
  ['a retry', { error, loading: true }, undefined, 'loading'],
  ['a failure', { error, loading: false }, undefined, 'failed'],
  ['a partial response without the list', { data, error, loading: false }, null, 'failed'],
  ['a cached empty list whose reload failed', { data, error, loading: false }, [], 'failed'],
  ['an empty list', { data, loading: false }, [], 'empty'],
  ['a response without the record', { data, loading: false }, undefined, 'empty'],
  ['a balance of 0', { data, loading: false }, 0, 'content'],
  ['a list that is being reloaded', { data, loading: true }, ['visit'], 'content'],
  ['a list whose reload failed', { data, error, loading: false }, ['visit'], 'content'],
])('%s', (_, result, content, state) => {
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
