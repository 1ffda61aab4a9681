import { useTheme, WuiInfoBox, WuiText } from '@wren/mobile-ui';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { AppContextType, useApp } from '../../../contract';
import { dateFormats, formatDateAtVisitTimezone, formatWallTime } from '../../../formats';
import { SvgAssets } from '../../../pictures';
import { Brand } from '../../../schema/enumerations';
import { ActionButton } from '../actions/ActionButton';
import { getDepartmentFullAddress } from '../location/departmentLinks';
import type { Appointment } from '../records/Appointment';
import { useAppointmentStates } from '../rules/visitTimes';
import { DetailSection } from './DetailSection';
import { StatusLozenges } from './StatusLozenges';
import { VisitPicture } from './VisitPicture';

/** The visit's time, provider, status and current actions. */
export const AppointmentDetails = ({ appointment }: { appointment: Appointment }) => {
  const { t } = useTranslation('visits');
  const { appContext } = useApp();
  const { colors } = useTheme().theme;
  const { isCancelled, isInThePast, isWithinStartTimeWindow } = useAppointmentStates(appointment);
  const { department, provider, startDateTime, timezoneIana } = appointment;
  const isUrgentCare = department?.brand === Brand.ORIOLE;
  const name = isUrgentCare ? getDepartmentFullAddress(department) : provider?.displayName;

  return (
    <DetailSection>
      <View style={styles.centred}>
        <VisitPicture department={department} provider={provider} />
        <WuiText
          role="heading"
          text={formatWallTime(startDateTime, timezoneIana, dateFormats.shortDayWithFullDate) ?? ''}
          textVariant="font-heading-3"
          style={styles.text}
        />
        <WuiText
          text={formatDateAtVisitTimezone(startDateTime, timezoneIana, dateFormats.timeWithTimezone) ?? ''}
          textVariant="font-heading-4"
        />
        <StatusLozenges appointment={appointment} />
        {name && <WuiText text={name} style={styles.text} />}
        {!isUrgentCare && provider?.specialty && (
          <WuiText
            text={provider.specialty}
            style={[styles.text, { color: colors['color-text-secondary'] }]}
          />
        )}
      </View>
      {isWithinStartTimeWindow && <ActionButton appointment={appointment} />}
      {appContext === AppContextType.wren && isInThePast && !isCancelled && (
        <WuiInfoBox
          text={t('detailView.past.infoView')}
          leadingIcon={SvgAssets.CheckmarkOutlined}
          dissmissible={false}
        />
      )}
    </DetailSection>
  );
};

const styles = StyleSheet.create({
  centred: { alignItems: 'center', gap: 8 },
  text: { textAlign: 'center' },
});
