import { createContext, useContext } from 'react';
import type { createToastQueue } from './toastQueue';

export type Toasts = Pick<ReturnType<typeof createToastQueue>, 'showToast' | 'removeToast'>;

export const ToastContext = createContext<Toasts>({ showToast: () => '', removeToast: () => {} });

export const useToasts = () => useContext(ToastContext);
