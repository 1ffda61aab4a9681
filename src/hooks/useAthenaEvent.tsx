import {
  type AthenaEvent,
  AthenaEventName,
  AthenaModule,
  AthenaVisitEndReason,
  interactionAnalytics,
} from '@wren/device';
import { useEffect, useEffectEvent } from 'react';
import { useTranslation } from 'react-i18next';
import { useDispatch } from 'react-redux';
import { Dialog } from '#/components/dialog/Dialog';
import { AnalyticsEvent, AnalyticsUserFlow } from '#/core/analytics/interactionEvents';
import { useDialog } from '#/core/dialogs';
import { isAndroid } from '#/core/platform';
import { actions } from '#/core/store/appReview';

/** Tracks the events of athenahealth video visits, and tells the patient when one fails. */
export const useAthenaEvent = () => {
  const { t } = useTranslation('hook-useAthenaEvent');
  const { showDialog, hideCurrentDialog } = useDialog();
  const dispatch = useDispatch();

  const onEvent = useEffectEvent(({ eventName, endReason }: AthenaEvent) => {
    void interactionAnalytics.logEvent(AnalyticsEvent.ATHENA_EVENT, {
      user_flow: AnalyticsUserFlow.APPOINTMENTS,
      event_name: eventName,
      end_reason: endReason,
    });
    // iOS also reports an ended call when the patient only closed the consent screen.
    if (
      eventName === AthenaEventName.CALL_ENDED &&
      (isAndroid || endReason === AthenaVisitEndReason.CONSUMER_END)
    ) {
      void interactionAnalytics.logEvent(AnalyticsEvent.ATHENA_VISIT_END);
      dispatch(actions.setAthenaVisit(new Date()));
    }
    if (eventName === AthenaEventName.FAILED)
      showDialog({
        content: <Dialog title={t('unknownError')} confirmLabel={t('ok')} onConfirm={hideCurrentDialog} />,
      });
  });

  useEffect(() => {
    const subscription = AthenaModule.addListener('AthenaEvent', event => onEvent(event));
    return () => subscription.remove();
  }, []);
};
