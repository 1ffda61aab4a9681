import { alerts } from '@wren/device';
import { useTheme, useToast, WuiButton, WuiText } from '@wren/mobile-ui';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { AnalyticEventName, AnalyticSegmentSource, useAnalytics } from '../../../analytics';
import { handleGoBack } from '../../../chrome';
import { AppContextType, useApp } from '../../../contract';
import { SvgAssets } from '../../../pictures';
import { DetailSection } from '../detail/DetailSection';
import type { Appointment } from '../records/Appointment';
import { useVisitsNavigation } from '../useVisitsNavigation';
import { ConfirmationSheet } from './ConfirmationSheet';
import { isAppointmentCancellable, isCancelWindowOpen } from './cancellationRules';
import { useCancelAppointment } from './useCancelAppointment';

/** Lets the patient cancel the visit, or explains why they have to call. */
export const AppointmentCancel = ({ appointment }: { appointment: Appointment }) => {
  const { t } = useTranslation('visits');
  const { appContext } = useApp();
  const { colors } = useTheme().theme;
  const navigation = useVisitsNavigation();
  const toast = useToast();
  const recordEvent = useAnalytics();
  const [isAsking, setIsAsking] = useState(false);
  const [cancel, { loading }] = useCancelAppointment({ variables: { id: appointment.appointmentId } });

  const cancelVisit = async () => {
    recordEvent(AnalyticEventName.schedulerMyVisitsCancelVisit, { source: AnalyticSegmentSource.myVisits });
    const isCancelled = await cancel().then(
      () => true,
      () => false,
    );
    setIsAsking(false);
    // The patient may have left the visit while the request was in flight.
    const isInFront = navigation.isFocused();
    if (isCancelled) {
      toast.show(t('detailView.cancelSection.appointmentCancelledToast'));
      if (isInFront) handleGoBack(appContext, navigation);
    } else if (isInFront) {
      navigation.navigate('Appointment Cancellation Error');
    } else {
      alerts.show(t('cancellationError.title'), t('cancellationError.subTitle'));
    }
  };

  const isOpen = isCancelWindowOpen(appointment);
  const takesCall = appContext === AppContextType.kestrel && !isAppointmentCancellable(appointment);
  if (!isOpen || takesCall) {
    return (
      <DetailSection title={t('detailView.cancelSection.title')}>
        <WuiText
          text={t(
            isOpen
              ? 'detailView.cancelSection.notCancellable'
              : 'detailView.cancelSection.cancelWindowClosed',
          )}
        />
      </DetailSection>
    );
  }
  return (
    <DetailSection title={t('detailView.cancelSection.title')}>
      <WuiText text={t('detailView.cancelSection.message')} />
      <WuiButton
        text={t('detailView.cancelSection.button.text')}
        buttonVariant="critical"
        leftIconProps={{ src: SvgAssets.CloseX, iconSize: 'size-16', color: colors['color-icon-critical'] }}
        onPress={() => setIsAsking(true)}
      />
      <ConfirmationSheet
        isOpen={isAsking}
        isCancelling={loading}
        onConfirm={cancelVisit}
        onClose={() => setIsAsking(false)}
      />
    </DetailSection>
  );
};
