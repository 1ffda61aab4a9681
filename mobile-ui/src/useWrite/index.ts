export { useWrite } from './useWrite';
export { useIsLocked, WriteScope } from './WriteScope';
export { forgetWrites, keepInput, takeInput, whenWritten } from './writes';
