import { getSpaceFromToken, themedStyles, useTheme, WuiIcon, WuiText } from '@wren/mobile-ui';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { dateFormats, formatDateTime } from '../../../formats';
import type { UpcomingVisit } from './encounter.serviceLayer';
import { Section, SectionButton } from './Section';
import { SvgAssets } from './SvgAssets';

const getAppointmentTimeZone = ({ department, timezoneIana }: UpcomingVisit) =>
  department?.timezoneIana || timezoneIana || undefined;

interface UpcomingVisitsProps {
  /** Missing if they failed to load, which is not the same as having none. */
  appointments?: UpcomingVisit[] | null;
  goToScheduler: () => void;
}

export const UpcomingVisits = ({ appointments, goToScheduler }: UpcomingVisitsProps) => {
  const { t } = useTranslation('careSummaries');
  const styles = getStylesWithTheme(useTheme().theme);

  return (
    <Section heading={t('upcomingVisits')}>
      {appointments?.map(visit => (
        <View key={visit.appointmentId} style={styles.row}>
          <WuiIcon.Simple src={SvgAssets.DefaultProviderIcon} size={56} />
          <View style={styles.texts}>
            <WuiText
              text={
                formatDateTime(
                  visit.startDateTime,
                  dateFormats.shortMonthDateWithTimezone,
                  getAppointmentTimeZone(visit),
                ) ?? ''
              }
              textVariant="font-subheading-1"
            />
            <WuiText text={visit.provider?.displayName ?? ''} textVariant="font-body-2" />
          </View>
        </View>
      ))}
      {!appointments?.length && (
        <WuiText text={t(appointments ? 'noUpcomingVisit' : 'errorTitle')} style={styles.note} />
      )}
      <SectionButton text={t('bookVisit')} onPress={goToScheduler} />
    </Section>
  );
};

const getStylesWithTheme = themedStyles(({ spacing }) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: getSpaceFromToken(spacing['space-80']),
      marginBottom: getSpaceFromToken(spacing['space-80']),
    },
    texts: { flex: 1 },
    note: { marginBottom: getSpaceFromToken(spacing['space-80']) },
  }),
);
