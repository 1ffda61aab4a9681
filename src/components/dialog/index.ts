export { BehindDialogs } from './BehindDialogs';
export { Dialog, type DialogProps } from './Dialog';
export { DialogRoot } from './DialogRoot';
