/*
 * Asks the host's GraphQL API for the coupon flag and reports coupons as on once the query has
 * succeeded with the string 'true'.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import { useQuery } from '@apollo/client/react';
import type { GetAmwellFlagQuery, GetAmwellFlagQueryVariables } from '#/core/graphql/host.generated';

const GET_AMWELL_FLAG: TypedDocumentNode<GetAmwellFlagQuery, GetAmwellFlagQueryVariables> = gql`
  query GetAmwellFlag {
    amwellCouponEnabled
  }
`;

export const useShowAmwellCoupon = () => {
  const { data, loading, error, refetch } = useQuery(GET_AMWELL_FLAG);
  return {
    areCouponsOn: !loading && !error && data?.amwellCouponEnabled === 'true',
    // Does nothing unless the query has failed.
    retryCoupons: () => error && refetch().catch(() => {}),
  };
};
