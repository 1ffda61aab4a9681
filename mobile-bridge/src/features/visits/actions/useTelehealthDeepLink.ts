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

  const link = data?.patient?.appointmentTelehealthDeepLink ?? null;
  const isMissing = !loading && (!link?.deepLink || Boolean(error));

  // The error is in the query's result.
  useRenewLink(() => refetch().catch(() => undefined), isMissing);

  return { data: link, error, loading };
};
