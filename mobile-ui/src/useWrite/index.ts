export { exitWhenWritten } from './useExitHold';
export { useKeptInput } from './useKeptInput';
export { useSendOnce } from './useSendOnce';
export { useWrite } from './useWrite';
export { useIsLocked, WriteScope } from './WriteScope';
export { forgetWrites, sendInTurn, takeInput, whenWritten } from './writes';
