import { type LoadStateOptions, loadState, type RequestResult } from './loadState';
import { useRetry } from './useRetry';

/** A query's `loadState` together with its retry, which counts as loading. */
export const useLoadState = (
  { data, loading, error, refetch }: RequestResult & { refetch: () => unknown },
  content: unknown,
  options?: LoadStateOptions,
) => {
  const { retry, isRetrying } = useRetry(refetch);
  const state = loadState({ data, error, loading: loading || isRetrying }, content, options);
  return { state, retry, isRetrying };
};
