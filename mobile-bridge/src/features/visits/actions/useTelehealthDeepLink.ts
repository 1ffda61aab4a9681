import { useQuery } from '@apollo/client/react';
import { useEffect } from 'react';
import { AppState } from 'react-native';
import { telehealthDeepLinkQuery } from './visitLinks.serviceLayer';

/** The link to a video visit. It runs out, so none is kept: each look at the visit asks for a new one. */
export const useTelehealthDeepLink = (appointmentId: number) => {
  const { data, error, loading, refetch } = useQuery(telehealthDeepLinkQuery, {
    variables: { appointmentId },
    fetchPolicy: 'no-cache',
    notifyOnNetworkStatusChange: true,
  });

  useEffect(() => {
    const subscription = AppState.addEventListener('change', state => {
      if (state === 'active') refetch().catch(() => undefined); // the result tells of the failure
    });
    return () => subscription.remove();
  }, [refetch]);

  return { data: data?.patient?.appointmentTelehealthDeepLink ?? null, error, loading };
};
