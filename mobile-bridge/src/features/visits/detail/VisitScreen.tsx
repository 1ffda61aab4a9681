import { ActionSheetProvider } from '@expo/react-native-action-sheet';
import { type RouteProp, useRoute } from '@react-navigation/native';
import { Platform } from 'react-native';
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
      <ActionSheetProvider useNativeDriver={Platform.OS !== 'web'}>
        <VisitView appointmentId={appointmentId} />
      </ActionSheetProvider>
    )
  );
};
