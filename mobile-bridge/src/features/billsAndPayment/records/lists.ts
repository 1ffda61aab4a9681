import type { ErrorLike } from '@apollo/client';
import { loadState } from '@wren/mobile-ui';
import { graphQLErrorsOf } from '../../../queries/errorCode';

type Groups<Item> = ({ claims: (Item | null)[] | null } | null)[];

/** Flattens the groups, most recently received claim first. A group or claim that failed arrives as null. */
export const claimsOf = <Item extends object>(groups?: Groups<Item> | null) =>
  (groups ?? [])
    .flatMap(group => group?.claims ?? [])
    .filter(claim => claim !== null)
    .reverse();

type Field = 'claim' | 'claimsOpen' | 'claimsClosed' | 'statements';

/** Only a bill's title needs them: without them it still shows what is owed. */
const TITLE_FIELDS: (string | number)[] = ['provider', 'department'];

/** The error that leaves a field, or a part of it, unknown. A 404 isn't one: it means that there is none. */
export const failureOf = (error: ErrorLike | undefined, field: Field) => {
  const errors = error ? graphQLErrorsOf(error) : [];
  const isHarmless =
    errors.length > 0 &&
    errors.every(
      ({ path, extensions }) =>
        path?.[0] === 'patient' &&
        path[1] === field &&
        (path.some(step => TITLE_FIELDS.includes(step)) || Number(extensions?.status_code) === 404),
    );
  return isHarmless ? undefined : error;
};

export const listState = (
  { data, loading, error }: { data?: object; loading: boolean; error?: ErrorLike },
  field: Field,
  items: unknown[],
) => {
  const failure = failureOf(error, field);
  // With only harmless errors the response is complete, even if it has no data.
  if (error && !failure) return loadState({ data: null, loading: false }, items);
  // An empty list stays on screen while it is fetched again.
  return loadState({ data, error: failure, loading: loading && !data }, items);
};

type Query = { refetch: () => Promise<{ error?: ErrorLike }> };

/** The second request isn't made when the first gets no response. */
export const refetchInTurn = async (first: Query, second: Query) => {
  const { error } = await first.refetch();
  if (!error || graphQLErrorsOf(error).length > 0) await second.refetch();
};
