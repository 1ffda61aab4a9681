import { getSpaceFromToken, themedStyles, useTheme, WuiLozenge } from '@wren/mobile-ui';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { SvgAssets } from '../../../pictures';
import type { Appointment } from '../records/Appointment';
import { isVideoVisit, useAppointmentStates } from '../rules/visitTimes';

export const StatusLozenges = ({ appointment }: { appointment: Appointment }) => {
  const { t } = useTranslation('visits');
  const styles = getStylesWithTheme(useTheme().theme);
  const { isCancelled, isInThePast } = useAppointmentStates(appointment);
  const isVideo = isVideoVisit(appointment);
  // A past visit without a status may have been cancelled.
  const isComplete = isInThePast && !isCancelled && appointment.appointmentStatus !== null;

  if (!isCancelled && !isVideo && !isComplete) return null;
  return (
    <View style={styles.row}>
      {isCancelled && <WuiLozenge label={t('detailView.lozenge.canceled')} variant="neutral" />}
      {isVideo && !isCancelled && (
        <WuiLozenge label={t('detailView.lozenge.video')} leadingIcon={SvgAssets.LozengeVideo} />
      )}
      {isComplete && (
        <WuiLozenge
          label={t('detailView.lozenge.complete')}
          variant="success"
          leadingIcon={SvgAssets.Checkmark}
        />
      )}
    </View>
  );
};

const getStylesWithTheme = themedStyles(({ spacing }) =>
  StyleSheet.create({ row: { flexDirection: 'row', gap: getSpaceFromToken(spacing['space-40']) } }),
);
