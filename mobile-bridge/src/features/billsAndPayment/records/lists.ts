import type { ErrorLike } from '@apollo/client';
import { loadState } from '@wren/mobile-ui';
import { failureOf as failureOfField, graphQLErrorsOf } from '../../../queries/errorCode';
import { amountDueOf } from './amounts';
import type { ClaimRecord } from './types';

type Groups<Item> = ({ claims: (Item | null)[] | null } | null)[];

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

type ClaimField = 'claimsOpen' | 'claimsClosed';

interface ClaimsResult<Name extends ClaimField, Item> {
  data?: { patient: Record<Name, Groups<Item> | null> | null };
  loading?: boolean;
  error?: ErrorLike;
}

/**
 * The bills, most recently received first, and whether all of them are there with their amounts. A group or claim that
 * failed is null, also when it comes from the cache, without its error.
 */
export const claimsOf = <Name extends ClaimField, Item extends ClaimRecord>(
  { data, loading = false, error }: ClaimsResult<Name, Item>,
  field: Name,
) => {
  const failure = failureOf(error, field);
  const failedPaths = (failure ? graphQLErrorsOf(failure) : [])
    .map(({ path = [] }) => path)
    .filter(path => !path.some(step => TITLE_FIELDS.includes(step)));
  const hasFailed = (group: number, claim: number) =>
    failedPaths.some(path => path[2] === group && path[4] === claim);

  const received = (data?.patient?.[field] ?? []).flatMap((group, inGroups) => {
    if (!group) return null;
    return (group.claims ?? []).map((claim, at) => {
      if (claim && hasFailed(inGroups, at))
        return { ...claim, chargeLevelDetails: null, amountDue: undefined };
      return claim && { ...claim, amountDue: amountDueOf(claim) };
    });
  });
  const claims = received.filter(claim => claim !== null).reverse();
  return {
    claims,
    isComplete:
      !failure &&
      claims.length === received.length &&
      claims.every(({ amountDue }) => amountDue !== undefined),
    state: listState({ data, loading, error }, field, received),
  };
};

type Query = { refetch: () => Promise<{ error?: ErrorLike }> };

/** The second request isn't made when the first gets no response. */
export const refetchInTurn = async (first: Query, second: Query) => {
  const { error } = await first.refetch();
  if (!error || graphQLErrorsOf(error).length > 0) await second.refetch();
};
