import { getSpaceFromToken, useTheme, WuiText } from '@wren/mobile-ui';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, View } from 'react-native';
import { useAppointments } from '../records/useAppointments';
import { filterDashboardUpcomingAppointments } from '../rules/visitLists';
import { useUpcomingVisitsContext } from '../UpcomingVisitsContext';
import { useRedrawWithTime } from '../useRedrawWithTime';
import { UpcomingVisitCard } from './UpcomingVisitCard';
import { UpcomingVisitCardLoading } from './UpcomingVisitCardLoading';
import { UpcomingVisitsError } from './UpcomingVisitsError';

const TitleRow = () => {
  const { t } = useTranslation('visits');
  const { colors } = useTheme().theme;
  const { navigateToUpcomingVisits } = useUpcomingVisitsContext();
  return (
    <View style={styles.title}>
      <WuiText role="heading" text={t('upcomingVisits.title')} textVariant="font-subheading-1" />
      {navigateToUpcomingVisits && (
        <Pressable role="link" onPress={() => navigateToUpcomingVisits()} style={styles.viewAll}>
          <WuiText text={t('upcomingVisits.viewAll')} style={{ color: colors['color-text-link-default'] }} />
        </Pressable>
      )}
    </View>
  );
};

/** A card for each visit of the next day that has any. What is held stays in sight while the service is asked. */
export const UpcomingVisitsSection = () => {
  useRedrawWithTime();
  const { t } = useTranslation('visits');
  const { spacing } = useTheme().theme;
  const { data, error, loading, refetching, refetch } = useAppointments({
    showCancelled: false,
    showPast: false,
    sortOrder: 'asc',
  });
  const visits = filterDashboardUpcomingAppointments(data ?? []);
  const isBusy = refetching || (loading && visits.length === 0);

  // Remounts the cards, whose own requests and links have likely failed with the list.
  const [retries, setRetries] = useState(0);
  const retry = () => {
    setRetries(retries + 1);
    refetch().catch(() => undefined);
  };

  return (
    <View style={{ gap: getSpaceFromToken(spacing['space-60']) }}>
      <TitleRow />
      {isBusy && <UpcomingVisitCardLoading />}
      {!isBusy && error && <UpcomingVisitsError onRetry={retry} />}
      {!isBusy && !error && visits.length === 0 && <WuiText text={t('upcomingVisits.noVisits')} />}
      {visits.map(({ appointmentId }) => (
        <UpcomingVisitCard key={`${appointmentId}-${retries}`} appointmentId={appointmentId} />
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  title: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  viewAll: { minHeight: 44, justifyContent: 'center' },
});
