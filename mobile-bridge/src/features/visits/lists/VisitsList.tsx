import { useFocusEffect } from '@react-navigation/native';
import {
  BottomInset,
  getSpaceFromToken,
  loadState,
  themedStyles,
  useRetry,
  useTheme,
  WuiButton,
  WuiFooter,
  WuiRefreshControl,
  WuiText,
} from '@wren/mobile-ui';
import { useCallback } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet } from 'react-native';
import { AnalyticSegmentSource } from '../../../analytics';
import { AppContextType, useApp } from '../../../contract';
import { ErrorScreen } from '../../../panels/ErrorScreen';
import { ListLoading } from '../../../panels/ListLoading';
import { MissingPartNotice } from '../../../panels/MissingPartNotice';
import { APPOINTMENTS_LIMIT, type VisitTimeFrame } from '../records/Appointment';
import { getSortedYears } from '../rules/visitLists';
import { useNavigateToBooking } from '../useNavigateToBooking';
import { EmptyVisitsList } from './EmptyVisitsList';
import { useGroupedAppointments } from './useGroupedAppointments';
import { VisitsListYearSection } from './VisitsListYearSection';

export const VisitsList = ({ type }: { type: VisitTimeFrame }) => {
  const { t } = useTranslation('visits');
  const { appContext } = useApp();
  const styles = getStylesWithTheme(useTheme().theme);
  const bookVisit = useNavigateToBooking();
  const visits = useGroupedAppointments({ type });
  const { data: years, error, refetch, appointmentsLength } = visits;
  // Refetches whenever the list gains focus, and on pull to refresh.
  const { retry: refresh, isRetrying: refreshing } = useRetry(() => refetch({ cacheRefresh: true }));
  useFocusEffect(useCallback(() => void refresh(), [refresh]));

  const state = loadState(visits, years);
  if (state === 'failed') return <ErrorScreen error={error} source={AnalyticSegmentSource.myVisits} />;
  if (state === 'loading') return <ListLoading />;
  if (!years) return <EmptyVisitsList type={type} />;
  return (
    <>
      <ScrollView refreshControl={<WuiRefreshControl refreshing={refreshing} onRefresh={refresh} />}>
        {error && <MissingPartNotice text={t('visitsView.notLoaded')} />}
        {getSortedYears(years).map(year => (
          <VisitsListYearSection key={year} year={year} appointments={years[year]} type={type} />
        ))}
        {appointmentsLength === APPOINTMENTS_LIMIT && (
          <WuiText
            text={t('visitsView.appointmentsLimit')}
            textVariant="font-body-2"
            style={styles.limitNote}
          />
        )}
        {appContext !== AppContextType.wren && <BottomInset />}
      </ScrollView>
      {appContext === AppContextType.wren && (
        <WuiFooter>
          <WuiButton text={t('bookingText')} buttonSize="large" onPress={bookVisit} />
        </WuiFooter>
      )}
    </>
  );
};

const getStylesWithTheme = themedStyles(({ colors, spacing }) =>
  StyleSheet.create({
    limitNote: { padding: getSpaceFromToken(spacing['space-100']), color: colors['color-text-secondary'] },
  }),
);
