export { ModalToasts, useToast, WuiToastProvider as default } from './WuiToastProvider';
