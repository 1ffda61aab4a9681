import { getSpaceFromToken, useTheme } from '@wren/mobile-ui';
import { ScrollView } from 'react-native';
import { useApp } from '../../contract';
import { OrioleAppointments } from './OrioleAppointments';

export const OrioleAppointmentsScreen = () => {
  const { colors, spacing } = useTheme().theme;
  return (
    <ScrollView
      style={{ backgroundColor: colors['color-background-default'] }}
      contentContainerStyle={{ padding: getSpaceFromToken(spacing['space-100']) }}
    >
      <OrioleAppointments bridgeParams={useApp()} />
    </ScrollView>
  );
};
