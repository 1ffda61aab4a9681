import { BottomInset, getSpaceFromToken, themedStyles, useTheme } from '@wren/mobile-ui';
import { ScrollView, StyleSheet } from 'react-native';
import { useApp } from '../../../contract';
import { UpcomingVisits } from '../upcoming/UpcomingVisits';
import { useVisitsNavigation } from '../useVisitsNavigation';

/** The home screen's section as a full screen. */
export const UpcomingVisitsScreen = () => {
  const bridgeParams = useApp();
  const styles = getStylesWithTheme(useTheme().theme);
  const { navigate } = useVisitsNavigation();
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <UpcomingVisits
        bridgeParams={bridgeParams}
        navigateToVisit={appointmentId => navigate('Visit', { appointmentId })}
        navigateToUpcomingVisits={() => navigate('My Visits', { appointmentsTimeFrame: 'upcoming' })}
        navigateToVisitsWebView={uri => navigate('Web View', { uri })}
      />
      <BottomInset />
    </ScrollView>
  );
};

const getStylesWithTheme = themedStyles(({ spacing }) =>
  StyleSheet.create({ content: { padding: getSpaceFromToken(spacing['space-100']) } }),
);
