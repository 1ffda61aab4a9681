/*
 * Shows where a visit takes place: an icon with a label for a video visit, otherwise the
 * department's name. It renders nothing if there is no place to name.
 */
import { useTheme, WuiIcon, WuiText } from '@wren/mobile-ui';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { SvgAssets } from '../../../pictures';
import type { Appointment } from '../records/Appointment';
import { isAtDepartment, isVideoVisit } from '../rules/visitTimes';

export const LocationText = ({ department, visitType }: Pick<Appointment, 'department' | 'visitType'>) => {
  const { t } = useTranslation('visits');
  const { colors } = useTheme().theme;
  if (isVideoVisit({ visitType })) {
    return (
      <View style={styles.row}>
        <WuiIcon.Simple
          src={SvgAssets.VideoVisit}
          iconSize="size-16"
          color={colors['color-text-secondary']}
        />
        <WuiText text={t('upcomingVisits.videoVisit')} textVariant="font-body-2" />
      </View>
    );
  }
  // Home visits show nothing even if they have a department. A visit of unknown type does show its
  // department's name.
  if (!department?.name || !isAtDepartment({ visitType })) return null;
  return <WuiText text={department.name} textVariant="font-body-2" />;
};

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: 6 } });
