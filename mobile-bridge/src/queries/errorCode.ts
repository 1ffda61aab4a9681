import { CombinedGraphQLErrors, type ErrorLike, ServerError } from '@apollo/client';

/** The ways an operation can fail, in the order they are checked. */
export const ErrorCode = {
  INVALID_AUTHENTICATION: 'INVALID_AUTHENTICATION',
  NETWORK_FAILED: 'NETWORK_FAILED',
  ACCOUNT_NOT_FOUND: 'ACCOUNT_NOT_FOUND',
  RESOURCES_NOT_FOUND: 'RESOURCES_NOT_FOUND',
  PARTIAL_RESPONSE: 'PARTIAL_RESPONSE',
  UNKNOWN_ERROR: 'UNKNOWN_ERROR',
} as const;
export type ErrorCode = keyof typeof ErrorCode;

type Data = Record<string, unknown>;

const isRecord = (value: unknown): value is Data =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

const isPresent = (value: unknown) => value !== null && value !== undefined;

export const graphQLErrorsOf = (error: ErrorLike) => (CombinedGraphQLErrors.is(error) ? error.errors : []);

/**
 * The error that leaves a field of the patient, or a part of it, unknown. A 404 isn't one: it means that there is none.
 * Nor is an error at one of the `dispensable` fields below it.
 */
export const failureOf = (
  error: ErrorLike | undefined,
  field: string,
  dispensable: (string | number)[] = [],
) => {
  const errors = error ? graphQLErrorsOf(error) : [];
  const isHarmless =
    errors.length > 0 &&
    errors.every(
      ({ path, extensions }) =>
        path?.[0] === 'patient' &&
        path[1] === field &&
        (path.some(step => dispensable.includes(step)) || Number(extensions?.status_code) === 404),
    );
  return isHarmless ? undefined : error;
};

/** Whether every requested field is missing, each with a "not found" error. */
export const hasFoundNothing = (error: ErrorLike, data: Data, prefix = ''): boolean => {
  const notFound = graphQLErrorsOf(error)
    .filter(({ extensions }) => Number.parseInt(String(extensions?.status_code), 10) === 404)
    .map(({ path }) => path?.join('.'));
  return Object.entries(data).every(([key, value]) => {
    const path = prefix ? `${prefix}.${key}` : key;
    if (!isPresent(value)) return notFound.includes(path);
    return isRecord(value) && hasFoundNothing(error, value, path);
  });
};

/** Whether the response has any data. A record without a value in any field counts as none. */
export const hasDataInResponse = (data?: Data | null) =>
  Object.values(data ?? {}).some(field =>
    isRecord(field) ? Object.values(field).some(isPresent) : isPresent(field),
  );

export const getErrorCode = (error: ErrorLike, data?: object | null): ErrorCode => {
  const errors = graphQLErrorsOf(error);
  const [first] = errors;
  if (ServerError.is(error) && error.statusCode === 401) return ErrorCode.INVALID_AUTHENTICATION;
  if (error.message === 'Network request failed') return ErrorCode.NETWORK_FAILED;
  if (errors.length === 1 && first.path?.join('') === 'patient' && first.extensions?.status_code === 404) {
    return ErrorCode.ACCOUNT_NOT_FOUND;
  }
  if (data && hasFoundNothing(error, data as Data)) return ErrorCode.RESOURCES_NOT_FOUND;
  if (hasDataInResponse(data as Data)) return ErrorCode.PARTIAL_RESPONSE;
  return ErrorCode.UNKNOWN_ERROR;
};
