import { BottomInset, loadState } from '@wren/mobile-ui';
import { useTranslation } from 'react-i18next';
import { ScrollView } from 'react-native';
import { AnalyticSegmentSource } from '../../../analytics';
import { Divider } from '../../../chrome';
import { AppContextType, useApp } from '../../../contract';
import { ErrorScreen } from '../../../panels/ErrorScreen';
import { MissingPartNotice } from '../../../panels/MissingPartNotice';
import { Brand } from '../../../schema/enumerations';
import { AppointmentCancel } from '../cancellation/AppointmentCancel';
import { LocationDetails } from '../location/LocationDetails';
import { useAppointment } from '../records/useAppointment';
import { useAppointmentStates } from '../rules/visitTimes';
import { useRerenderEachMinute } from '../useRerenderEachMinute';
import { AppointmentDetails } from './AppointmentDetails';
import { AppointmentNotes } from './AppointmentNotes';
import { ListLoading } from './ListLoading';
import { ProviderDetails } from './ProviderDetails';

export const VisitView = ({ appointmentId }: { appointmentId: number }) => {
  useRerenderEachMinute();
  const { t } = useTranslation('visits');
  const { appContext } = useApp();
  const query = useAppointment({ appointmentId });
  const { data: appointment, error } = query;
  const { isCancelled, isUpcoming } = useAppointmentStates(appointment);

  const state = loadState(query, appointment);
  if (state === 'loading') return <ListLoading />;
  if (state === 'failed' || !appointment) {
    return (
      <ScrollView>
        <ErrorScreen error={error} source={AnalyticSegmentSource.viewVisits} />
      </ScrollView>
    );
  }

  const { department, provider } = appointment;
  const isUrgentCare = department?.brand === Brand.ORIOLE;
  const isAhead = isUpcoming && !isCancelled;
  return (
    <ScrollView>
      {error && <MissingPartNotice text={t('detailView.notLoaded')} />}
      <AppointmentDetails appointment={appointment} />
      <Divider />
      <LocationDetails appointment={appointment} />
      {appContext === AppContextType.kestrel && provider && !isUrgentCare && (
        <ProviderDetails provider={provider} />
      )}
      {isAhead && (appContext === AppContextType.wren || isUrgentCare) && <AppointmentNotes />}
      {isAhead && <AppointmentCancel appointment={appointment} />}
      <BottomInset />
    </ScrollView>
  );
};
