import { crashLog } from '@wren/device';
import { errorToast, useToasts } from '#/core/toasts';

/** Returns an error handler for vendor calls: it records the error, tells the patient and returns the toast's id. */
export const useReportFailure = () => {
  const { showToast } = useToasts();
  return (error: unknown, message: string) => {
    crashLog.recordError(error);
    return showToast(errorToast(message));
  };
};
