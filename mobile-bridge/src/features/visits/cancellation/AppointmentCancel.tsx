/*
 * Shows either the reason a visit can't be cancelled in the app or a button that starts the
 * cancellation. The button only opens a sheet; confirming there records the event and sends the
 * request. Success closes the sheet, shows a toast and goes back, while a failure is reported in a
 * way that depends on its kind and on whether the patient is still here.
 */
import { alerts } from '@wren/device';
import { isUnclear, useTheme, useToast, useWrite, WuiButton, WuiText } from '@wren/mobile-ui';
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
  const { write, isWriting } = useWrite(`visit ${appointment.appointmentId}`);
  const cancel = useCancelAppointment(appointment.appointmentId);

  // The unclear case is tested first, because the visit may have been cancelled after all and the
  // plain error text would be wrong. A patient who has left gets an alert, since navigating would
  // pull them away from where they are now.
  const showFailure = (error: unknown, hasLeft: boolean) => {
    setIsAsking(false);
    if (isUnclear(error)) alerts.show(t('cancellationUnclear.title'), t('cancellationUnclear.subTitle'));
    else if (hasLeft) alerts.show(t('cancellationError.title'), t('cancellationError.subTitle'));
    else navigation.navigate('Appointment Cancellation Error');
  };

  // The event marks the confirmation, not the outcome, so it is recorded for failed requests too.
  const cancelVisit = () => {
    recordEvent(AnalyticEventName.schedulerMyVisitsCancelVisit, { source: AnalyticSegmentSource.myVisits });
    return write(cancel, {
      onDone: () => {
        setIsAsking(false);
        toast.hideAll();
        toast.show(t('detailView.cancelSection.appointmentCancelledToast'));
      },
      onFailure: showFailure,
      goOn: () => handleGoBack(appContext, navigation),
    });
  };

  const isOpen = isCancelWindowOpen(appointment);
  // The list of types to cancel by phone applies only in the kestrel context; elsewhere the time
  // window alone decides.
  const takesCall = appContext === AppContextType.kestrel && !isAppointmentCancellable(appointment);
  // The text depends on which rule failed. A kestrel visit of type 42 two hours ahead has an open
  // window, so it reads as not cancellable. A FUTURE visit ten minutes ahead reads as window
  // closed. A null status also closes the window, but gets the not cancellable text because time
  // isn't the cause.
  if (!isOpen || takesCall) {
    return (
      <DetailSection title={t('detailView.cancelSection.title')}>
        <WuiText
          text={t(
            isOpen || appointment.appointmentStatus === null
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
        isCancelling={isWriting}
        onConfirm={cancelVisit}
        onClose={() => setIsAsking(false)}
      />
    </DetailSection>
  );
};
