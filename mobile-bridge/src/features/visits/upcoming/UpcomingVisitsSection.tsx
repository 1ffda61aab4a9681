import {
  getSpaceFromToken,
  themedStyles,
  useLoadState,
  useOnReturn,
  useTheme,
  WuiText,
} from '@wren/mobile-ui';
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
  onCardLoaded: () => void;
}

const UpcomingVisitsList = ({ appointments, onCardLoaded }: UpcomingVisitsListProps) =>
  appointments.map(({ appointmentId }) => (
    <UpcomingVisitCard key={appointmentId} appointmentId={appointmentId} onLoaded={onCardLoaded} />
  ));

/** A card for each visit of the next day that has any. Cached cards stay visible during a refetch. */
export const UpcomingVisitsSection = ({ onLoaded }: { onLoaded?: () => void }) => {
  useRerenderEachMinute();
  const { t } = useTranslation('visits');
  const styles = getStylesWithTheme(useTheme().theme);
  const query = useAppointments({
    showCancelled: false,
    showPast: false,
    sortOrder: 'asc',
  });
  const visits = filterDashboardUpcomingAppointments(query.data ?? []);
  const [hidesError, setHidesError] = useState(false);
  // The error shows above the cached cards.
  const { state, retry, isRetrying } = useLoadState(query, visits, { errorHidesContent: !hidesError });
  // The patient may be about to press a card, so a reload on returning to the app doesn't push them away. A dialog of
  // the phone, such as one that unlocks the app, counts as a return too, but the load of a start tells of its failure.
  useOnReturn(() => {
    if (!query.loading) setHidesError(state !== 'failed');
  });

  const [loadedCards, setLoadedCards] = useState(0);
  const isLoaded = state !== 'loading' && loadedCards >= visits.length;
  useEffect(() => {
    if (isLoaded) onLoaded?.();
  }, [isLoaded, onLoaded]);

  // Remounts the cards, whose own requests and links have likely failed with the list.
  const [retries, setRetries] = useState(0);
  const retryAll = () => {
    setRetries(retries + 1);
    retry();
  };

  return (
    <View style={styles.section}>
      <TitleRow />
      {(state === 'loading' || isRetrying) && <UpcomingVisitCardLoading />}
      {state === 'failed' && <UpcomingVisitsError onRetry={retryAll} />}
      {state === 'empty' && <WuiText text={t('upcomingVisits.noVisits')} />}
      <UpcomingVisitsList
        key={retries}
        appointments={visits}
        onCardLoaded={useCallback(() => setLoadedCards(count => count + 1), [])}
      />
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
