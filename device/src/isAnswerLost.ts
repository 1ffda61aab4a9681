import { errorCodeOf } from './errorCodeOf';

/** Those of the telehealth vendor: no connection, and whatever its native module didn't foresee. */
const UNCLEAR_CODES = ['UNAVAILABLE', 'UNKNOWN', 'ERR_UNEXPECTED'];

/** Whether the service may have done what was asked, although no answer says so. Any other error is a refusal. */
export const isAnswerLost = (error: unknown) => {
  const { name, message, statusCode } = (error ?? {}) as Partial<Error & { statusCode: number }>;
  if (name === 'ServerError') return Number(statusCode) >= 500;
  return (
    name === 'ServerParseError' ||
    message === 'Network request failed' ||
    UNCLEAR_CODES.includes(errorCodeOf(error) ?? '')
  );
};
