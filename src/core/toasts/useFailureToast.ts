import { useRef } from 'react';
import { errorToast, useToasts } from '.';

/** An error toast that the screen takes away when the patient tries again. */
export const useFailureToast = () => {
  const { showToast, removeToast } = useToasts();
  const shown = useRef('');

  const showFailure = (message: string) => {
    shown.current = showToast(errorToast(message));
  };
  return { showFailure, hideFailure: () => removeToast(shown.current) };
};
