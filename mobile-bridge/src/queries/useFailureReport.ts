import type { ErrorLike } from '@apollo/client';
import { useEffect, useEffectEvent } from 'react';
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
  const report = useEffectEvent((failure: ErrorLike) => {
    handleError(failure, data as object, actions);
    onError?.(failure);
  });

  useEffect(() => {
    if (error) report(error);
  }, [error]);
};
