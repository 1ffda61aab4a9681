export { useWrite } from './useWrite';
export { useIsLocked, WriteScope } from './WriteScope';
export { forgetWrites, sendInTurn, takeInput, useKeptInput, whenWritten } from './writes';
