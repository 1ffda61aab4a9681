import { useFocusEffect } from '@react-navigation/native';
import {
  getSpaceFromToken,
  useTheme,
  WuiButton,
  WuiFooter,
  WuiRefreshControl,
  WuiText,
} from '@wren/mobile-ui';
import { useCallback, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView } from 'react-native';
import { AnalyticSegmentSource } from '../../../analytics';
import { AppContextType, useApp } from '../../../contract';
import { ErrorScreen, ListLoading } from '../../../panels';
import { showSomethingWentWrongError } from '../../../queries';
import { APPOINTMENTS_LIMIT, type VisitTimeFrame } from '../records/Appointment';
import { getSortedYears } from '../rules/visitLists';
import { useNavigateToBooking } from '../useNavigateToBooking';
import { EmptyVisitsList } from './EmptyVisitsList';
import { useGroupedAppointments } from './useGroupedAppointments';
import { VisitsListYearSection } from './VisitsListYearSection';

/** Asks the service to look again, each time the list comes to the front and whenever the patient wants it. */
const useRefresh = ({ refetch }: ReturnType<typeof useGroupedAppointments>) => {
  const [refreshing, setRefreshing] = useState(false);

  const refresh = useCallback(() => {
    setRefreshing(true);
    refetch({ cacheRefresh: true })
      .catch(() => undefined) // the query's own result tells of the failure
      .finally(() => setRefreshing(false));
  }, [refetch]);
  useFocusEffect(refresh);
  return { refreshing, refresh };
};

export const VisitsList = ({ type }: { type: VisitTimeFrame }) => {
  const { t } = useTranslation('visits');
  const { appContext } = useApp();
  const { colors, spacing } = useTheme().theme;
  const bookVisit = useNavigateToBooking();
  const visits = useGroupedAppointments({ type });
  const { refreshing, refresh } = useRefresh(visits);
  const { data: years, error, loading, appointmentsLength } = visits;

  if (showSomethingWentWrongError(error, years)) {
    return <ErrorScreen error={error} source={AnalyticSegmentSource.myVisits} />;
  }
  if (loading && !years) return <ListLoading />;
  if (!years) return <EmptyVisitsList type={type} />;
  return (
    <>
      <ScrollView refreshControl={<WuiRefreshControl refreshing={refreshing} onRefresh={refresh} />}>
        {getSortedYears(years).map(year => (
          <VisitsListYearSection key={year} year={year} appointments={years[year]} type={type} />
        ))}
        {appointmentsLength === APPOINTMENTS_LIMIT && (
          <WuiText
            text={t('visitsView.appointmentsLimit')}
            textVariant="font-body-2"
            style={{
              padding: getSpaceFromToken(spacing['space-100']),
              color: colors['color-text-secondary'],
            }}
          />
        )}
      </ScrollView>
      {appContext === AppContextType.wren && (
        <WuiFooter>
          <WuiButton text={t('bookingText')} buttonSize="large" onPress={bookVisit} />
        </WuiFooter>
      )}
    </>
  );
};
