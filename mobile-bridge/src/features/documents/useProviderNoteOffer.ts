import { NetworkStatus } from '@apollo/client';
import { format, subDays } from 'date-fns';
import { dateFormats } from '../../formats';
import { usePatientAttributionData } from '../../queries';
import { hasOriole } from '../../queries/patientType';
import { Brand } from '../../schema/enumerations';
import { useAppointments } from '../visits/records/useAppointments';

const WINDOW_IN_DAYS = 31;

/** A note for work or school is offered to patients with a recent urgent-care visit. */
export const useProviderNoteOffer = () => {
  const attribution = usePatientAttributionData();
  const today = new Date();
  const visits = useAppointments({
    showCancelled: false,
    showPast: true,
    sortOrder: 'desc',
    startDate: format(subDays(today, WINDOW_IN_DAYS), dateFormats.dbDate),
    endDate: format(today, dateFormats.dbDate),
  });
  const hadUrgentCare =
    !visits.error && visits.data?.some(({ department }) => department?.brand === Brand.ORIOLE);

  return {
    isOffered: Boolean(hadUrgentCare) && hasOriole(attribution.data?.patient?.attributionData?.brands),
    // Only the initial load: both refetch when the app returns from the PDF viewer.
    loading: [attribution, visits].some(({ networkStatus }) => networkStatus === NetworkStatus.loading),
  };
};
