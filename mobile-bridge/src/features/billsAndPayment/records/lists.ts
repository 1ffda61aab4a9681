import type { ErrorLike } from '@apollo/client';
import { loadState } from '@wren/mobile-ui';
import { failureOf as failureOfField, graphQLErrorsOf } from '../../../queries/errorCode';

type Path = readonly (string | number)[];
type Groups<Item> = ({ claims: (Item | null)[] | null } | null)[];

const valueAt = (data: unknown, path: Path) =>
  path.reduce<unknown>((value, step) => (value as Record<string, unknown> | undefined)?.[step], data);

/**
 * Flattens the groups, most recently received claim first. A group or claim that failed arrives as null. A claim's field
 * that failed, even in a part, becomes undefined, since null has a meaning: a bill without a due date is due now.
 */
export const claimsOf = <Item extends object>(groups?: Groups<Item> | null, error?: ErrorLike) => {
  const failures = (error ? graphQLErrorsOf(error) : [])
    .map(({ path }) => path?.slice(2) ?? [])
    .filter(path => (valueAt(groups, path) ?? null) === null);
  const failedIn = (group: number, claim: number) =>
    failures.filter(path => path[0] === group && path[2] === claim).map(path => [path[3], undefined]);

  return (groups ?? [])
    .flatMap((group, inGroups) =>
      (group?.claims ?? []).map(
        (claim, at) => claim && { ...claim, ...Object.fromEntries(failedIn(inGroups, at)) },
      ),
    )
    .filter(claim => claim !== null)
    .reverse();
};

type Field = 'claim' | 'claimsOpen' | 'claimsClosed' | 'statements';

/** Only a bill's title needs them: without them it still shows what is owed. */
const TITLE_FIELDS: (string | number)[] = ['provider', 'department'];

export const failureOf = (error: ErrorLike | undefined, field: Field) =>
  failureOfField(error, field, TITLE_FIELDS);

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
