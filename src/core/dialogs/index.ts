export { DialogContext, type DialogItem, type DialogQueue, useDialog } from './DialogContext';
export { DialogProvider } from './DialogProvider';
export { useQueue } from './useQueue';
