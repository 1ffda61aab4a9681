import { useOnReturn, useRequest } from '@wren/mobile-ui';
import { useMemo } from 'react';
import { ternApi } from '../../careEngine/ternApi';
import { useApp } from '../../contract';
import { appointmentParamsFactory, appointmentResponseFactory, nextSlots, type OpenSlot } from './slots';
import { useOrioleMarket } from './useOrioleMarket';

interface Place {
  locationId?: number | string;
  waitTimeSeconds?: number | null;
}

/** The next open slots of an urgent-care centre. */
export const useOrioleAppointments = ({ locationId, waitTimeSeconds }: Place) => {
  const { TERN_API_URL } = useApp().environmentVariables;
  const { market, ...marketRequest } = useOrioleMarket();

  const load = useMemo(() => {
    const typeId = market?.appt_type_ids_in_person?.[0];
    if (!typeId || !locationId) return undefined;
    return async () => {
      const { appointments } = await ternApi.get<{ appointments: OpenSlot[] }>(
        `${TERN_API_URL}/${market.market_key}/kestreloriolepractice/athena/appointments/open`,
        appointmentParamsFactory(locationId, typeId),
      );
      const waitTimeMinutes = (waitTimeSeconds ?? 0) / 60;
      return nextSlots(appointments.map(slot => appointmentResponseFactory(slot, { waitTimeMinutes })));
    };
  }, [TERN_API_URL, market, locationId, waitTimeSeconds]);
  const slotsRequest = useRequest(load);
  // A refetched market is a new object, so its slots are refetched too.
  const { refetch } = marketRequest;

  // By then, the slots shown may have passed.
  useOnReturn(refetch);

  const appointments = slotsRequest.data ?? [];
  // Slots that a later request failed to renew stay until the first has passed.
  const areAhead = appointments.length > 0 && appointments[0].dateTimeParsed > new Date();
  return {
    appointments,
    loading: marketRequest.loading || slotsRequest.loading,
    error: areAhead ? undefined : marketRequest.error || slotsRequest.error,
    refetch,
  };
};
