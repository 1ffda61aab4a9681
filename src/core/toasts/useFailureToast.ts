import { errorToast, useToasts } from '.';

/** The id of each subject's last failure toast. Its screen may have closed since. */
const shown: Record<string, string> = {};

/** An error toast that is taken away when the patient tries again, also on another screen. */
export const useFailureToast = (subject: string) => {
  const { showToast, removeToast } = useToasts();

  const showFailure = (message: string) => {
    shown[subject] = showToast(errorToast(message));
  };
  return { showFailure, hideFailure: () => removeToast(shown[subject]) };
};
