import { ActionSheetProvider } from '@expo/react-native-action-sheet';
import { type RouteProp, useRoute } from '@react-navigation/native';
import { CoveredContext } from '@wren/device';
import { use } from 'react';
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
  const isCovered = use(CoveredContext);
  return (
    appointmentId && (
      // An open sheet, which stands above everything, closes only with its provider.
      <ActionSheetProvider key={String(isCovered)} useNativeDriver={Platform.OS !== 'web'}>
        <VisitView appointmentId={appointmentId} />
      </ActionSheetProvider>
    )
  );
};
