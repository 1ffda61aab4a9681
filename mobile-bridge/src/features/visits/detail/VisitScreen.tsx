import { type RouteProp, useRoute } from '@react-navigation/native';
import { SheetProvider } from '../location/SheetProvider';
import type { VisitsRouteParams } from '../routes';
import { useVisitsFeatureData } from '../useVisitsFeatureData';
import { VisitView } from './VisitView';

const useAppointmentIdForNavigation = () => {
  const { params } = useRoute<RouteProp<VisitsRouteParams, 'Visit'>>();
  const { appointmentId } = useVisitsFeatureData();
  return params?.appointmentId || appointmentId || null;
};

export const VisitScreen = () => {
  const appointmentId = useAppointmentIdForNavigation();
  return (
    appointmentId && (
      <SheetProvider>
        <VisitView appointmentId={appointmentId} />
      </SheetProvider>
    )
  );
};
