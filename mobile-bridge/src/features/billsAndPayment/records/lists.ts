import type { ErrorLike } from '@apollo/client';
import { loadState } from '@wren/mobile-ui';
import { graphQLErrorsOf } from '../../../queries/errorCode';

/** Flattens the groups, most recently received claim first. */
export const claimsOf = <Item>(groups?: { claims: Item[] | null }[] | null) =>
  groups?.flatMap(({ claims }) => claims ?? []).reverse() ?? [];

/** A 404 at the list's own path means that there is none; any other error leaves a missing list unknown. */
export const listState = (
  { data, loading, error }: { data?: object; loading: boolean; error?: ErrorLike },
  field: 'claimsOpen' | 'claimsClosed' | 'statements',
  items: unknown[],
) => {
  const hasNone =
    error &&
    graphQLErrorsOf(error).some(
      ({ path, extensions }) =>
        path?.join('.') === `patient.${field}` && Number(extensions?.status_code) === 404,
    );
  return hasNone
    ? loadState({ data: null, loading: false }, items)
    : loadState({ data, error, loading: loading && !data }, items);
};

type Query = { refetch: () => Promise<{ error?: ErrorLike }> };

/** The second request isn't made when the first gets no response. */
export const refetchInTurn = async (first: Query, second: Query) => {
  const { error } = await first.refetch();
  if (!error || graphQLErrorsOf(error).length > 0) await second.refetch();
};
