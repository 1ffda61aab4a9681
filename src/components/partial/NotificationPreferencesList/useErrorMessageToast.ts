import { useCallback } from 'react';
import { errorToast, useToasts } from '#/core/toasts';

/** Shows the error's message in a toast, or `fallback` if it has none. */
export const useErrorMessageToast = () => {
  const { showToast } = useToasts();

  return useCallback(
    (error: unknown, fallback = 'Something went wrong') => {
      const content = (error instanceof Error && error.message) || fallback;
      showToast(errorToast(content));
    },
    [showToast],
  );
};
