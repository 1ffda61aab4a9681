import { getSpaceFromToken, themedStyles, useTheme, WuiButton, WuiText } from '@wren/mobile-ui';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { type UrgentCareSchedulingData, useFeatureData } from '../../contract';
import { RetryPanel } from '../../panels/RetryPanel';
import { getChevronRightIcon } from '../../pictures';
import { SlotGrid } from './SlotGrid';
import { formatAppointmentDate } from './slots';
import { useOpenScheduler } from './useOpenScheduler';
import { useOrioleAppointments } from './useOrioleAppointments';

export const OrioleAppointmentsSection = () => {
  const { t } = useTranslation('oriole');
  const { theme } = useTheme();
  const styles = getStylesWithTheme(theme);
  const { location } = useFeatureData<UrgentCareSchedulingData>() ?? {};
  const { appointments, loading, error, refetch } = useOrioleAppointments({
    locationId: location?.ehrLocationIds?.[0] || location?.id,
    waitTimeSeconds: location?.waitTimeSeconds,
  });
  const openScheduler = useOpenScheduler();
  const date = appointments[0]?.date;

  const body = () => {
    if (error) {
      return (
        <RetryPanel
          text={t('appointments.error')}
          buttonText={t('appointments.retry')}
          isRetrying={loading}
          onRetry={refetch}
        />
      );
    }
    if (loading) return <WuiText role="status" text={t('appointments.loading')} style={styles.notice} />;
    if (!appointments.length)
      return <WuiText text={t('appointments.noAppointments')} style={styles.notice} />;
    return (
      <>
        <SlotGrid
          slots={appointments}
          onPress={slot => openScheduler({ date: slot.date, time: slot.starttime })}
        />
        <WuiButton
          text={t('appointments.showMore')}
          buttonVariant="link"
          rightIconProps={{
            src: getChevronRightIcon(),
            iconSize: 'size-16',
            color: theme.colors['color-text-default'],
          }}
          onPress={() => openScheduler(null)}
        />
      </>
    );
  };

  return (
    <View style={styles.section}>
      <View style={styles.heading}>
        <WuiText role="heading" text={t('appointments.title')} textVariant="font-subheading-1" />
        {date && <WuiText text={formatAppointmentDate(date)} textVariant="font-body-2" />}
      </View>
      {body()}
    </View>
  );
};

const getStylesWithTheme = themedStyles(({ spacing }) =>
  StyleSheet.create({
    // A host may keep more room free than a notice needs.
    section: { flexGrow: 1 },
    heading: { marginBottom: getSpaceFromToken(spacing['space-60']) },
    notice: { marginVertical: 'auto', textAlign: 'center' },
  }),
);
