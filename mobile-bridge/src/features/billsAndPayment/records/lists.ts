import type { ErrorLike } from '@apollo/client';
import { loadState } from '@wren/mobile-ui';
import { graphQLErrorsOf } from '../../../queries/errorCode';

/** Flattens the groups, most recently received claim first. */
export const claimsOf = <Item>(groups?: { claims: Item[] | null }[] | null) =>
  groups?.flatMap(({ claims }) => claims ?? []).reverse() ?? [];

type ListField = 'claimsOpen' | 'claimsClosed' | 'statements';

/** The error that leaves a list, or a part of it, unknown. A 404 isn't one: it means that there is none. */
export const failureOf = (error: ErrorLike | undefined, field: ListField) => {
  const errors = error ? graphQLErrorsOf(error) : [];
  const hasNone =
    errors.length > 0 &&
    errors.every(
      ({ path, extensions }) =>
        path?.join('.').startsWith(`patient.${field}`) && Number(extensions?.status_code) === 404,
    );
  return hasNone ? undefined : error;
};

export const listState = (
  { data, loading, error }: { data?: object; loading: boolean; error?: ErrorLike },
  field: ListField,
  items: unknown[],
) => {
  const failure = failureOf(error, field);
  return error && !failure
    ? loadState({ data: null, loading: false }, items)
    : loadState({ data, error: failure, loading: loading && !data }, items);
};

type Query = { refetch: () => Promise<{ error?: ErrorLike }> };

/** The second request isn't made when the first gets no response. */
export const refetchInTurn = async (first: Query, second: Query) => {
  const { error } = await first.refetch();
  if (!error || graphQLErrorsOf(error).length > 0) await second.refetch();
};
