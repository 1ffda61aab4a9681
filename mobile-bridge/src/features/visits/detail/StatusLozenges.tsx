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

  if (!isCancelled && !isVideo && !isInThePast) return null;
  return (
    <View style={styles.row}>
      {isCancelled && <WuiLozenge label={t('detailView.lozenge.canceled')} variant="neutral" />}
      {isVideo && !isCancelled && (
        <WuiLozenge label={t('detailView.lozenge.video')} leadingIcon={SvgAssets.LozengeVideo} />
      )}
      {isInThePast && !isCancelled && (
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
