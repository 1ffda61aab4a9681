export { useWrite } from './useWrite';
export { useIsLocked, WriteScope } from './WriteScope';
export { forgetWrites, keepInput, sendInTurn, takeInput, whenWritten } from './writes';
