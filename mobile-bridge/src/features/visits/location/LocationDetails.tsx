import { useTheme, useToast, WuiButton, WuiText } from '@wren/mobile-ui';
import { useTranslation } from 'react-i18next';
import { AnalyticEventName, AnalyticSegmentSource, useAnalytics } from '../../../analytics';
import { dialNumberOf } from '../../../callNumber';
import { AppContextType, useApp } from '../../../contract';
import { SvgAssets } from '../../../pictures';
import { DetailSection } from '../detail/DetailSection';
import type { Appointment } from '../records/Appointment';
import { isVideoVisit, useAppointmentStates } from '../rules/visitTimes';
import { useNavigateToBooking } from '../useNavigateToBooking';
import { CALL_FAILED, handleCallLocation } from './callDepartment';
import { DepartmentHours } from './DepartmentHours';
import { getDepartmentFullAddress } from './departmentLinks';
import { useAppointmentActionButtonStates } from './useAppointmentActionButtonStates';
import { useCallDepartment } from './useCallDepartment';
import { useGetDirections } from './useGetDirections';

/** The visit's location, with directions and a phone number. */
export const LocationDetails = ({ appointment }: { appointment: Appointment }) => {
  const { t } = useTranslation('visits');
  const { appContext } = useApp();
  const { colors } = useTheme().theme;
  const toast = useToast();
  const recordEvent = useAnalytics();
  const bookVisit = useNavigateToBooking();
  const directions = useGetDirections(appointment);
  const call = useCallDepartment(appointment);
  const { isInOffice, isCancelled, isInThePast } = useAppointmentStates(appointment);
  const { getDirectionsButtonIsVisible, callButtonIsVisible, scheduleButtonIsVisible } =
    useAppointmentActionButtonStates(appointment);

  const { department } = appointment;
  const isKestrel = appContext === AppContextType.kestrel;
  const isVideo = isVideoVisit(appointment);
  const hasPlace = department && (isInOffice || isVideo);
  if (!hasPlace && !callButtonIsVisible && !scheduleButtonIsVisible) return null;

  const videoMessage = isCancelled || isInThePast ? 'cancelledOrCompletedVideoMessage' : appContext;

  const showDirections = () => {
    recordEvent(AnalyticEventName.schedulerMyVisitsGetDirections, { source: AnalyticSegmentSource.myVisits });
    directions.openModal?.();
  };
  const callLocation = () =>
    handleCallLocation({
      recordAnalyticEvent: recordEvent,
      formattedPhoneToDial: dialNumberOf(department?.phone),
      openCallModalNonIOS: call.openModal,
    }).catch(() => toast.show(CALL_FAILED));

  return (
    <DetailSection title={hasPlace ? t('detailView.locationSection.title') : undefined}>
      {department?.name && isInOffice && isKestrel && (
        <WuiText text={department.name} textVariant="font-subheading-1" />
      )}
      {department && isInOffice && <WuiText text={getDepartmentFullAddress(department)} />}
      {department && isVideo && (
        <WuiText text={t(`detailView.locationSection.videoMessage.${videoMessage}`)} />
      )}
      {getDirectionsButtonIsVisible && !directions.isDisabled && (
        <WuiButton
          text={t('detailView.buttons.getDirections.text')}
          buttonVariant="secondary"
          buttonSize="medium"
          leftIconProps={{
            src: SvgAssets.Directions,
            iconSize: 'size-20',
            color: colors['color-icon-brand-default'],
          }}
          onPress={showDirections}
        />
      )}
      {callButtonIsVisible && (
        <WuiButton
          text={department?.phone ?? ''}
          buttonVariant="secondary"
          buttonSize="medium"
          leftIconProps={
            isKestrel
              ? {
                  src: SvgAssets.KestrelPhone,
                  iconSize: 'size-20',
                  color: colors['color-icon-brand-secondary-default'],
                }
              : { src: SvgAssets.Phone, iconSize: 'size-20', color: colors['color-icon-brand-default'] }
          }
          onPress={callLocation}
        />
      )}
      {scheduleButtonIsVisible && (
        <WuiButton text={t('detailView.buttons.scheduleNewVisit.text')} onPress={bookVisit} />
      )}
      {isInOffice && department?.hoursOfOperation && (
        <DepartmentHours
          hoursOfOperation={department.hoursOfOperation}
          timeZone={department.timezoneIana ?? appointment.timezoneIana}
        />
      )}
    </DetailSection>
  );
};
