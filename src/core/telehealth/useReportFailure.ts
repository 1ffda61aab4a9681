import { crashLog } from '@wren/device';
import { errorToast, useToasts } from '#/core/toasts';

/** Returns an error handler for vendor calls: it records the error and tells the patient. */
export const useReportFailure = () => {
  const { showToast } = useToasts();
  return (error: unknown, message: string) => {
    crashLog.recordError(error);
    showToast(errorToast(message));
  };
};
