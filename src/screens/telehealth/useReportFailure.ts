import { crashLog } from '@wren/device';
import { useToasts } from '../../core/toasts';

/** Returns what to do about a rejected call to the vendor: it is recorded under its code, and the patient is told. */
export const useReportFailure = () => {
  const { showToast } = useToasts();
  return (error: unknown, message: string) => {
    crashLog.recordError(error);
    showToast({ content: message, icon: 'alert-circle', type: 'error' });
  };
};
