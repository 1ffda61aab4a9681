import { errorToast, useToasts } from '#/core/toasts';

/** Shows the error's own message, which the vendor writes for patients. */
export const useErrorToast = () => {
  const { showToast } = useToasts();
  return (error: unknown) => showToast(errorToast((error as Error).message));
};
