export { errorToast } from './errorToast';
export { ToastContext, type Toasts, useToasts } from './ToastContext';
export { createToastQueue, type ToastItem } from './toastQueue';
