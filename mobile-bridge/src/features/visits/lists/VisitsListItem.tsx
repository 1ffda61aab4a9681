import { getSpaceFromToken, themedStyles, useTheme, WuiListItem, WuiLozenge, WuiText } from '@wren/mobile-ui';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { getAvatarImage, getChevronRightIcon, SvgAssets } from '../../../pictures';
import { AppointmentStatus } from '../../../schema/enumerations';
import { DateVariant, type ListedAppointment, type VisitTimeFrame } from '../records/Appointment';
import { formatVisitDate, getProviderName } from '../rules/visitTexts';
import { isVideoVisit } from '../rules/visitTimes';
import { useVisitsNavigation } from '../useVisitsNavigation';

export const VisitsListItem = ({
  appointment,
  type,
}: {
  appointment: ListedAppointment;
  type: VisitTimeFrame;
}) => {
  const { t } = useTranslation('visits');
  const styles = getStylesWithTheme(useTheme().theme);
  const { navigate } = useVisitsNavigation();
  const { appointmentId, department, provider, startDateTime, timezoneIana } = appointment;
  const isCancelled = appointment.appointmentStatus === AppointmentStatus.CANCELLED;
  const date = formatVisitDate(startDateTime, timezoneIana, DateVariant[type]);
  const providerName = getProviderName(provider);

  return (
    <WuiListItem
      avatarProps={{ source: getAvatarImage(department?.brand, provider?.imageUrl), size: 'l' }}
      rightIconProps={{ src: getChevronRightIcon(), iconSize: 'size-16' }}
      onPress={() => navigate('Visit', { appointmentId })}
    >
      <View style={styles.texts}>
        {date && <WuiText text={date} textVariant="font-subheading-1" />}
        {!isCancelled && providerName && (
          <WuiText text={providerName} textVariant="font-body-2" style={styles.secondary} />
        )}
        {isCancelled && <WuiLozenge label={t('visitsListItem.canceled')} variant="neutral" />}
        {!isCancelled && isVideoVisit(appointment) && (
          <WuiLozenge label={t('upcomingVisits.videoVisit')} leadingIcon={SvgAssets.VideoVisit} />
        )}
      </View>
    </WuiListItem>
  );
};

const getStylesWithTheme = themedStyles(({ colors, spacing }) =>
  StyleSheet.create({
    texts: { alignItems: 'flex-start', gap: getSpaceFromToken(spacing['space-20']) },
    secondary: { color: colors['color-text-secondary'] },
  }),
);
