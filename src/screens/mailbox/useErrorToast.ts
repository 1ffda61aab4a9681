import { useToasts } from '../../core/toasts';

/** Shows a failure by its own message, which the vendor words for patients. */
export const useErrorToast = () => {
  const { showToast } = useToasts();
  return (error: unknown) =>
    showToast({ content: (error as Error).message, icon: 'alert-circle', type: 'error' });
};
