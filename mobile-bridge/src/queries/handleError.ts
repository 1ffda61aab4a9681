import type { ErrorLike } from '@apollo/client';
import type { AppActions } from '../contract';
import { ErrorCode, getErrorCode, graphQLErrorsOf } from './errorCode';

/** Reports a failure to the host: its code, messages and paths, never patient data from the response. */
export const handleError = (error: ErrorLike, data?: object | null, actions?: AppActions) => {
  const code = getErrorCode(error, data);
  if (code === ErrorCode.ACCOUNT_NOT_FOUND) return;
  const errors = graphQLErrorsOf(error).map(({ message, path, extensions }) => ({
    message,
    path,
    status_code: extensions?.status_code,
  }));
  const report = JSON.stringify({
    name: error.name,
    message: error.message,
    ...(errors.length && { errors }),
  });
  actions?.nonFatalReporting(`Error:${code}: ${report}`);
};
