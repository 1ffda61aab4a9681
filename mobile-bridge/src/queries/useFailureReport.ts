import type { ErrorLike } from '@apollo/client';
import { useEffect, useRef } from 'react';
import { useOptionalAppActions } from '../contract';
import { handleError } from './handleError';

/**
 * Reports each failure once, to the host and then the caller. Apollo has no `onError` callback for queries.
 */
export const useFailureReport = (
  { error, data }: { error?: ErrorLike; data?: unknown },
  onError?: (error: ErrorLike) => void,
) => {
  const actions = useOptionalAppActions();
  const newest = useRef({ actions, data, onError });
  newest.current = { actions, data, onError };

  useEffect(() => {
    if (!error) return;
    handleError(error, newest.current.data as object, newest.current.actions);
    newest.current.onError?.(error);
  }, [error]);
};
