export { isUnclear, sendOnce, UnclearError } from './sendOnce';
export { exitWhenWritten } from './useExitHold';
export { useIsClosed } from './useIsClosed';
export { useKeptInput } from './useKeptInput';
export { useWrite } from './useWrite';
export { useIsLocked, WriteScope } from './WriteScope';
export { dropInput, sendInTurn, whenWritten } from './writes';
