import type { ErrorLike } from '@apollo/client';
import { useEffect, useRef } from 'react';
import { useOptionalAppActions } from '../contract';
import { handleError } from './handleError';

/** Tells the host, then the caller, of each failure once. The client itself has no callback for failed queries. */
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
