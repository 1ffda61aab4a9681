/*
 * Wraps Apollo's lazy query so that useFailureReport sees each failure, telling the host and then
 * the caller's onError.
 */
import type { ErrorLike, OperationVariables, TypedDocumentNode } from '@apollo/client';
import { useLazyQuery } from '@apollo/client/react';
import { useFailureReport } from './useFailureReport';

type Options<Data, Variables extends OperationVariables> = useLazyQuery.Options<Data, Variables> & {
  onError?: (error: ErrorLike) => void;
};

/** A lazy query that reports its failures to the host like all others. */
export const useGraphQLLazyQuery = <Data, Variables extends OperationVariables>(
  document: TypedDocumentNode<Data, Variables>,
  { onError, ...options }: Options<Data, Variables> = {},
) => {
  // The policy 'all' keeps partial data beside the error; a caller's own errorPolicy replaces it,
  // being spread later.
  const pair = useLazyQuery(document, { errorPolicy: 'all', ...options } as useLazyQuery.Options<
    Data,
    Variables
  >);
  useFailureReport(pair[1], onError);
  return pair;
};
