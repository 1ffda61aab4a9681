export { DialogContext, type DialogItem, useDialog } from './DialogContext';
export { DialogProvider } from './DialogProvider';
export { useQueue } from './useQueue';
export { useScreenDialog } from './useScreenDialog';
