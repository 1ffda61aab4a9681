/*
 * Shows the title row and a card for each visit that the dashboard filter keeps from the list
 * query. Each card loads its own details and reports back, and the section counts these reports.
 * Once the list and its cards have settled, it tells the host through `onLoaded`. A retry of the
 * list also remounts the cards, so that they start afresh.
 */
import { getSpaceFromToken, themedStyles, useLoadState, useTheme, WuiText } from '@wren/mobile-ui';
import { useCallback, useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, View } from 'react-native';
import type { ListedAppointment } from '../records/Appointment';
import { useAppointments } from '../records/useAppointments';
import { filterDashboardUpcomingAppointments } from '../rules/visitLists';
import { useUpcomingVisitsContext } from '../UpcomingVisitsContext';
import { useRerenderEachMinute } from '../useRerenderEachMinute';
import { UpcomingVisitCard } from './UpcomingVisitCard';
import { UpcomingVisitCardLoading } from './UpcomingVisitCardLoading';
import { UpcomingVisitsError } from './UpcomingVisitsError';

const TitleRow = () => {
  const { t } = useTranslation('visits');
  const styles = getStylesWithTheme(useTheme().theme);
  // The host may not offer a screen with all visits; the link is then left out.
  const { navigateToUpcomingVisits } = useUpcomingVisitsContext();
  return (
    <View style={styles.title}>
      <WuiText role="heading" text={t('upcomingVisits.title')} textVariant="font-subheading-1" />
      {navigateToUpcomingVisits && (
        <Pressable role="link" onPress={() => navigateToUpcomingVisits()} style={styles.viewAll}>
          <WuiText text={t('upcomingVisits.viewAll')} style={styles.viewAllText} />
        </Pressable>
      )}
    </View>
  );
};

interface UpcomingVisitsListProps {
  appointments: ListedAppointment[];
  /**
   * Called by each card when its loading ends, whether it succeeded or failed.
   */
  onCardLoaded: () => void;
}

const UpcomingVisitsList = ({ appointments, onCardLoaded }: UpcomingVisitsListProps) =>
  appointments.map(({ appointmentId }) => (
    <UpcomingVisitCard key={appointmentId} appointmentId={appointmentId} onLoaded={onCardLoaded} />
  ));

/** A card for each visit of the next day that has any. Cached cards stay visible during a refetch. */
export const UpcomingVisitsSection = ({ onLoaded }: { onLoaded?: () => void }) => {
  // The filter below runs on each render, so this keeps the selection in step with the clock even
  // when no new data arrives.
  useRerenderEachMinute();
  const { t } = useTranslation('visits');
  const styles = getStylesWithTheme(useTheme().theme);
  const query = useAppointments({
    showCancelled: false,
    showPast: false,
    sortOrder: 'asc',
  });
  // Before the first response the list is empty, so no cards are mounted yet.
  const visits = filterDashboardUpcomingAppointments(query.data ?? []);
  const { state, retry } = useLoadState(query, visits, { errorHidesContent: true });

  const [loadedCards, setLoadedCards] = useState(0);
  // With two visits this turns true at the second report. With none, 0 >= 0 holds and the list's
  // own state decides. The comparison isn't strict equality because remounted cards report again,
  // and visits can drop out of the list after their cards were counted.
  const isLoaded = state !== 'loading' && loadedCards >= visits.length;
  useEffect(() => {
    if (isLoaded) onLoaded?.();
  }, [isLoaded, onLoaded]);

  // Remounts the cards, whose own requests and links have likely failed with the list.
  const [retries, setRetries] = useState(0);
  // The new count is the list's `key`, so React discards the old cards and mounts new ones, which
  // drops their local state.
  const retryAll = () => {
    setRetries(retries + 1);
    retry();
  };

  // No early return may come before this, because the `useCallback` inside the JSX is a hook and
  // must run on every render. It gives the cards a stable callback; a new one each time would fire
  // their effects again and inflate the count.
  return (
    <View style={styles.section}>
      <TitleRow />
      <UpcomingVisitsList
        key={retries}
        appointments={visits}
        onCardLoaded={useCallback(() => setLoadedCards(count => count + 1), [])}
      />
      {/* Below the cards, because the patient may be about to press one. */}
      {state === 'loading' && <UpcomingVisitCardLoading />}
      {state === 'failed' && <UpcomingVisitsError onRetry={retryAll} />}
      {state === 'empty' && <WuiText text={t('upcomingVisits.noVisits')} />}
    </View>
  );
};

const getStylesWithTheme = themedStyles(({ colors, spacing }) =>
  StyleSheet.create({
    title: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
    viewAll: { minHeight: 44, justifyContent: 'center' },
    viewAllText: { color: colors['color-text-link-default'] },
    section: { gap: getSpaceFromToken(spacing['space-60']) },
  }),
);
