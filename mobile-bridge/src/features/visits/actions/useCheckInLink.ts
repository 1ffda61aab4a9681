import { useEffect } from 'react';
import { useGraphQLMutation } from '../../../queries';
import { createCheckInLink } from './visitLinks.serviceLayer';

interface CheckIn {
  appointmentId?: number | null;
  departmentId?: number | null;
}

/** Asks for the link to a visit's forms as soon as there is a visit to ask for. */
export const useCheckInLink = ({ appointmentId, departmentId }: CheckIn) => {
  const [createLink, result] = useGraphQLMutation(createCheckInLink);
  const isWaiting = Boolean(appointmentId && departmentId && !result.called);

  useEffect(() => {
    if (appointmentId && departmentId) createLink({ variables: { appointmentId, departmentId } });
  }, [appointmentId, departmentId, createLink]);

  return {
    ...result,
    loading: result.loading || isWaiting,
    onlineCheckInUrl: result.data?.appointment?.generateOnlineCheckInUrl?.url ?? undefined,
  };
};
