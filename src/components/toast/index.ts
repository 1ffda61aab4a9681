export { ToastCtaContent } from './ToastCtaContent';
export { ToastProvider } from './ToastProvider';
