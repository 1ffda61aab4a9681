import { useToasts } from '../../core/toasts';

/** Shows the error's own message, which the vendor writes for patients. */
export const useErrorToast = () => {
  const { showToast } = useToasts();
  return (error: unknown) =>
    showToast({ content: (error as Error).message, icon: 'alert-circle', type: 'error' });
};
