/*
 * Creates a check-in link by mutation when both ids are known, and again whenever the renewal hook
 * asks.
 */
import { useCallback, useEffect } from 'react';
import { useGraphQLMutation } from '../../../queries';
import { useRenewLink } from './useRenewLink';
import { createCheckInLink } from './visitLinks.serviceLayer';

interface CheckIn {
  appointmentId?: number | null;
  departmentId?: number | null;
}

/** Requests the link to a visit's forms as soon as the visit is known. */
export const useCheckInLink = ({ appointmentId, departmentId }: CheckIn) => {
  const [createLink, result] = useGraphQLMutation(createCheckInLink);
  // The effect runs after the first render, when the mutation hasn't been called and isn't
  // loading. This covers that gap, so the button doesn't flash its problem text.
  const isWaiting = Boolean(appointmentId && departmentId && !result.called);

  const request = useCallback(() => {
    if (appointmentId && departmentId) createLink({ variables: { appointmentId, departmentId } });
  }, [appointmentId, departmentId, createLink]);
  useEffect(request, [request]);

  const loading = result.loading || isWaiting;
  const onlineCheckInUrl = result.data?.appointment?.generateOnlineCheckInUrl?.url ?? undefined;
  // A failed request counts as missing even if a URL remains.
  useRenewLink(request, !loading && (!onlineCheckInUrl || Boolean(result.error)));

  return { ...result, loading, onlineCheckInUrl };
};
