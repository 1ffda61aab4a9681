export { useToast, WuiToastProvider as default } from './WuiToastProvider';
