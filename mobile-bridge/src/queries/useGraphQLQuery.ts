import {
  type ErrorLike,
  NetworkStatus,
  type OperationVariables,
  type TypedDocumentNode,
} from '@apollo/client';
import { useQuery } from '@apollo/client/react';
import { getOperationName } from '@apollo/client/utilities/internal';
import { useEffect, useEffectEvent, useMemo, useRef } from 'react';
import { AppState } from 'react-native';
import { getCacheKey, isFresh, LONGEST_FRESHNESS } from '../client/expiryMarks';
import type { FreshnessMark } from '../client/links';
import { useCachedData } from './useCachedData';
import { useCacheWithExpiration } from './useCacheWithExpiration';
import { useFailureReport } from './useFailureReport';

/** Data is complete or absent: the package never requests partial cache results. */
type Result<Data, Variables extends OperationVariables> = useQuery.Result<
  Data,
  Variables,
  'complete' | 'streaming' | 'empty'
>;

export type GraphQLQueryOptions<Data, Variables extends OperationVariables> = useQuery.Options<
  Data,
  Variables
> & {
  variables?: Variables;
  /** How long a response stays fresh, in milliseconds: at most, and by default, 15 minutes. */
  cacheTTL?: number;
  onError?: (error: ErrorLike) => void;
};

/** The options that `useGraphQLQuery` takes for a document. */
export type OptionsOf<Document> =
  Document extends TypedDocumentNode<infer Data, infer Variables extends OperationVariables>
    ? Partial<GraphQLQueryOptions<Data, Variables>>
    : never;

/**
 * A query that returns cached data at once and fetches when that is stale, also on returning to the foreground. A
 * response with errors still returns its data. A network failure keeps the cached data, and is retried on that return.
 */
export const useGraphQLQuery = <Data, Variables extends OperationVariables>(
  document: TypedDocumentNode<Data, Variables>,
  { cacheTTL = LONGEST_FRESHNESS, onError, ...options }: Partial<GraphQLQueryOptions<Data, Variables>> = {},
) => {
  const key = getCacheKey(getOperationName(document) ?? '', options.variables);
  const freshnessMark: FreshnessMark = { key, duration: cacheTTL };
  const queryResult = useQuery(document, {
    errorPolicy: 'all',
    notifyOnNetworkStatusChange: false,
    ...options,
    context: { ...options.context, freshnessMark },
  } as useQuery.Options<Data, Variables>) as Result<Data, Variables>;
  const isRefetching = queryResult.networkStatus === NetworkStatus.refetch;
  const hasNotLoaded = !queryResult.data && !queryResult.error && !isRefetching;
  const cached = useCachedData(queryResult);
  const data = hasNotLoaded ? undefined : (cached ?? queryResult.data);

  // While it is sent again, Apollo keeps a failed query's partial data but not its error: what is missing from the data
  // would read as "none".
  const lastError = useRef<ErrorLike>(undefined);
  if (!isRefetching) lastError.current = queryResult.error;
  const error = lastError.current;
  const result = useMemo(() => ({ ...queryResult, data, error }), [queryResult, data, error]);

  const refresh = useEffectEvent(() => {
    if (options.skip || result.observable.getCurrentResult().loading) return;
    result.refetch().catch(() => undefined); // the error is in the result
  });

  // A cache miss has already triggered a request.
  const requestedKey = useRef('');
  if (result.loading) requestedKey.current = key;
  const isExpired = useCacheWithExpiration(key) === 'network-only' && !options.fetchPolicy;
  useEffect(() => {
    if (isExpired && requestedKey.current !== key) refresh();
  }, [isExpired, key]);

  const hasFailed = Boolean(result.error);
  useEffect(() => {
    const subscription = AppState.addEventListener('change', async state => {
      if (state === 'active' && (hasFailed || !(await isFresh(key)))) refresh();
    });
    return () => subscription.remove();
  }, [hasFailed, key]);

  useFailureReport(result, onError);
  return result;
};
