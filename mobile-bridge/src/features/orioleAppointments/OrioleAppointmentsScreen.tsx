import { BottomInset, getSpaceFromToken, themedStyles, useTheme } from '@wren/mobile-ui';
import { ScrollView, StyleSheet } from 'react-native';
import { useApp } from '../../contract';
import { OrioleAppointments } from './OrioleAppointments';

export const OrioleAppointmentsScreen = () => {
  const styles = getStylesWithTheme(useTheme().theme);
  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.content}>
      <OrioleAppointments bridgeParams={useApp()} />
      <BottomInset />
    </ScrollView>
  );
};

const getStylesWithTheme = themedStyles(({ colors, spacing }) =>
  StyleSheet.create({
    screen: { backgroundColor: colors['color-background-default'] },
    content: { padding: getSpaceFromToken(spacing['space-100']) },
  }),
);
