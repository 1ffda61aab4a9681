import type { ApolloClient } from '@apollo/client';
import { closedClaimsQuery, openClaimsQuery } from './billing.serviceLayer';
import { claimsOf, failureOf } from './lists';
import type { Claim } from './types';

/** The claim as it is now, open or paid; undefined if that can't be told. The lists update, too. */
export const reloadClaim = async (client: ApolloClient, { claimId }: Claim): Promise<Claim | undefined> => {
  const isSame = (claim: Claim) => claim.claimId === claimId;
  const fetchPolicy = 'network-only';
  const open = await client.query({ query: openClaimsQuery, variables: {}, fetchPolicy });
  const stillOpen = claimsOf(open, 'claimsOpen').claims.find(isSame);
  if (stillOpen || failureOf(open.error, 'claimsOpen')) return stillOpen;
  const closed = await client.query({ query: closedClaimsQuery, variables: {}, fetchPolicy });
  return claimsOf(closed, 'claimsClosed').claims.find(isSame);
};
