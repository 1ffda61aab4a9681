import { useFailureToast } from '#/core/toasts/useFailureToast';

/** Shows the error's own message, which the vendor writes for patients, until they try again. */
export const useErrorToast = () => {
  const { showFailure, hideFailure } = useFailureToast('mailbox');
  return { showError: (error: unknown) => showFailure((error as Error).message), hideError: hideFailure };
};
