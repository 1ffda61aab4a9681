import { useQuery } from '@apollo/client/react';
import { useRenewLink } from './useRenewLink';
import { telehealthDeepLinkQuery } from './visitLinks.serviceLayer';

/** The link to a video visit. It expires, so it is never cached. */
export const useTelehealthDeepLink = (appointmentId: number) => {
  const { data, error, loading, refetch } = useQuery(telehealthDeepLinkQuery, {
    variables: { appointmentId },
    fetchPolicy: 'no-cache',
    notifyOnNetworkStatusChange: true,
  });

  // The error is in the query's result.
  useRenewLink(() => refetch().catch(() => undefined), Boolean(error));

  return { data: data?.patient?.appointmentTelehealthDeepLink ?? null, error, loading };
};
