/*
 * Listens to the native telehealth module and turns its events into analytics, navigation, dialogs
 * and store updates. An event is reported first; after that an outcome ends the visit, an expired
 * sign-in sets a flag in the store, and a search result either joins the found provider or tells
 * the patient that there is none. The visit module decides through `endVisit` and `takeSearch`
 * whether an event still matters, so a late one doesn't move the patient. Each mounted caller adds
 * its own listener, so a second one would report events twice.
 */
import {
  type AmwellEvent,
  type AmwellEventName,
  AmwellModule,
  appLock,
  crashLog,
  interactionAnalytics,
} from '@wren/device';
import { UnclearError } from '@wren/mobile-ui';
import { useEffect, useEffectEvent } from 'react';
import { useTranslation } from 'react-i18next';
import { Dialog } from '#/components/dialog/Dialog';
import { AnalyticsEvent, AnalyticsUserFlow } from '#/core/analytics/interactionEvents';
import { AnalyticEventName } from '#/core/analytics/productEvents';
import { useDialog } from '#/core/dialogs';
import { jump } from '#/core/routing';
import { store } from '#/core/store';
import { actions as appReviewActions } from '#/core/store/appReview';
import { actions } from '#/core/store/telehealth';
import { recordTelehealthEvent } from '#/core/telehealth/recordTelehealthEvent';
import { useReportFailure } from '#/core/telehealth/useReportFailure';
import { endVisit, joinFoundProvider, takeSearch } from '#/core/telehealth/visit';
import { type VisitOutcome, visitOutcomeOf } from '#/core/telehealth/visitOutcome';
import { errorToast, useToasts } from '#/core/toasts';

const user_flow = AnalyticsUserFlow.GET_VIRTUAL_URGENT_CARE;

/**
 * An event name without an entry here records no telehealth event.
 */
const COUNTLY_EVENTS: Partial<Record<AmwellEventName, AnalyticEventName>> = {
  chatOpen: AnalyticEventName.AmwellViewWaitingRoomClickViewMessage,
  viewWaitingRoom: AnalyticEventName.AmwellViewWaitingRoom,
  viewWaitingRoomClickTextMe: AnalyticEventName.AmwellViewWaitingRoomClickTextMe,
  viewWaitingRoomClickCancelvisit: AnalyticEventName.AmwellViewWaitingRoomClickCancelvisit,
};

const CHAT_EVENTS: Partial<Record<AmwellEventName, AnalyticsEvent>> = {
  chatOpen: AnalyticsEvent.AMWELL_CHAT_OPEN,
  chatSend: AnalyticsEvent.AMWELL_CHAT_SEND,
};

/**
 * A chat event is logged under its own name in place of the generic AMWELL_EVENT. The Countly
 * lookup is independent of that: `chatOpen` is logged as a chat event and also recorded for
 * Countly, `chatSend` is only logged, and `viewWaitingRoom` gets the generic event plus its
 * Countly one.
 */
const report = (event: AmwellEvent) => {
  const { eventName, endReason } = event;
  const chatEvent = CHAT_EVENTS[eventName];
  const countlyEvent = COUNTLY_EVENTS[eventName];
  if (chatEvent) void interactionAnalytics.logEvent(chatEvent);
  else
    void interactionAnalytics.logEvent(AnalyticsEvent.AMWELL_EVENT, {
      user_flow,
      event_name: eventName,
      end_reason: endReason,
    });
  crashLog.log(`AmwellEvent:${JSON.stringify(event, null, 2)}`);
  if (countlyEvent) recordTelehealthEvent(countlyEvent);
};

const logErrorView = (error_message: string) =>
  void interactionAnalytics.logEvent(AnalyticsEvent.ERROR_VIEW, {
    user_flow,
    error_message,
    display_type: 'dialog',
  });

const recordEndOfVisit = () => {
  recordTelehealthEvent(AnalyticEventName.AmwellVisitEnd);
  void interactionAnalytics.logEvent(AnalyticsEvent.AMWELL_VISIT_END);
  store.dispatch(appReviewActions.setAmwellVisit(new Date()));
};

/** Turns the events of a virtual urgent-care visit into navigation, dialogs and analytics. */
export const useAmwellEvent = () => {
  const { t } = useTranslation('hook-useAmwellEvent');
  const { t: tStep } = useTranslation('screen-Telehealth-PreVisit-steps');
  const { showDialog, hideCurrentDialog } = useDialog();
  const { showToast } = useToasts();
  const reportFailure = useReportFailure();

  // The current screen stays in place behind the dialog; the jump to the dashboard waits for the
  // confirm press.
  const showErrorDialog = (text: string) => {
    const confirm = () => {
      void hideCurrentDialog();
      jump('Dashboard');
    };
    logErrorView(text);
    showDialog({ content: <Dialog title={text} confirmLabel={t('ok')} onConfirm={confirm} /> });
  };

  const showEnd = (outcome: VisitOutcome) => {
    // Comes before the `endVisit` check, so a finished visit is counted even when that check stops
    // the navigation.
    if (outcome === 'finished') recordEndOfVisit();
    if (!endVisit()) return;
    // 'finished' and 'left' need no explanation. The other outcomes double as translation keys for
    // the dialog's text.
    if (outcome === 'finished' || outcome === 'left') jump('Dashboard');
    else showErrorDialog(t(outcome));
  };

  const endSearch = (isProviderFound: boolean) => {
    // A patient who left during the search must not be put into a billable visit.
    const visit = takeSearch();
    if (!visit) return;
    // A function, because the moment differs: at once when no provider was found, otherwise after
    // the join has settled.
    const stopSearching = () => void store.dispatch(actions.setFFASearching(false));
    if (!isProviderFound) {
      stopSearching();
      logErrorView(t('noProvidersFound'));
      showToast(errorToast(t('noProvidersFound')));
      return;
    }
    // Recorded before the join, so a join that fails still counts as a start. A rejection shows
    // 'unclearStart' for an `UnclearError` and 'unknownError' for others. The searching flag is
    // then cleared only if the patient hasn't left this visit.
    recordTelehealthEvent(AnalyticEventName.AmwellVisitFFAStart);
    void interactionAnalytics.logEvent(AnalyticsEvent.AMWELL_VISIT_FFA_START);
    // Until the waiting room is there, "Start visit" would search again.
    joinFoundProvider(visit, error => reportFailure(error, tStep('mayBeOpen')))
      .catch(error =>
        reportFailure(error, error instanceof UnclearError ? tStep('unclearStart') : t('unknownError')),
      )
      .finally(() => visit.hasLeft() || stopSearching());
  };

  // An effect event sees the latest render's translations, dialogs and toasts, although the
  // listener is added only once. A plain function would keep those of the first render.
  const onEvent = useEffectEvent((event?: AmwellEvent) => {
    if (!event) return;
    report(event);
    const outcome = visitOutcomeOf(event);
    if (outcome) showEnd(outcome);
    if (event.eventName === 'authExpired') store.dispatch(actions.setAuthExpired(true));
    // `providerFound` arrives as text, so just the exact 'true' counts as found. `takeSearch` runs
    // inside the callback, so a patient who leaves while the app is still locked isn't joined to a
    // visit.
    if (event.eventName === 'findFirstAvailable')
      appLock.whenUnlocked(() => endSearch(event.providerFound === 'true'));
  });

  // The empty dependency list keeps one subscription from mount to unmount, so renders in between
  // can't lose an event.
  useEffect(() => {
    const subscription = AmwellModule.addListener('AmwellEvent', event => onEvent(event));
    return () => subscription.remove();
  }, []);
};
