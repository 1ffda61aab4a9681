export type LoadState = 'loading' | 'failed' | 'empty' | 'content';

/** The result of a query, or of any other request. */
export interface RequestResult {
  /** Undefined until the first response. */
  data?: unknown;
  loading: boolean;
  error?: unknown;
}

export interface LoadStateOptions {
  /** A failure counts although content was loaded earlier. The screen decides whether that stays. */
  errorHidesContent?: boolean;
}

const isPresent = (content: unknown) =>
  Array.isArray(content) ? content.length > 0 : content !== null && content !== undefined;

/**
 * Decides what a screen shows. `content` is the list or record that it picked from the result. Content stays
 * visible during a reload and after a failure. Only a successful response is ever "empty".
 */
export const loadState = (
  { data, loading, error }: RequestResult,
  content: unknown,
  { errorHidesContent = false }: LoadStateOptions = {},
): LoadState => {
  if (isPresent(content) && !(error && errorHidesContent)) return 'content';
  if (loading) return 'loading';
  if (error) return 'failed';
  // A query that is still skipped isn't loading, but has no response either.
  return data === undefined ? 'loading' : 'empty';
};
