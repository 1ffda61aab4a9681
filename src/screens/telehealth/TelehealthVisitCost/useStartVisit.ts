/*
 * Asks for the call permissions and then, if none is denied and the screen is still focused,
 * either searches for the first available provider or starts a visit with the chosen one. The
 * search path sets the searching flag and registers the search before it calls the vendor; the
 * other path goes through `write` with handlers for completion, failure and undo. Both send
 * failures to `onStartFailed`, which informs the patient, or just records the error once they have
 * left.
 */
import { useNavigation } from '@react-navigation/native';
import { AmwellModule, type CallPermission, crashLog, interactionAnalytics, permissions } from '@wren/device';
import { UnclearError, useIsClosed, useOnReturn } from '@wren/mobile-ui';
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useDispatch, useSelector } from 'react-redux';
import { AnalyticsEvent } from '#/core/analytics/interactionEvents';
import { AnalyticEventName } from '#/core/analytics/productEvents';
import { useDialog } from '#/core/dialogs';
import { actions, selectors } from '#/core/store/telehealth';
import { recordTelehealthEvent } from '#/core/telehealth/recordTelehealthEvent';
import { beginSearch, cancelAbandonedVisit, newVisit, startVisit, takeSearch } from '#/core/telehealth/visit';
import { useVisitWrite } from '#/hooks/useVisitWrite';
import { useProviderUnavailableDialog } from '#/screens/telehealth/useProviderUnavailableDialog';
import { isProviderOffline } from '#/screens/telehealth/visitCost';

/** Hands over to the vendor's waiting room or its search for a provider. `useAmwellEvent` takes it from there. */
export const useStartVisit = () => {
  const { t } = useTranslation('screen-Telehealth-PreVisit-TelehealthVisitCost');
  const { t: tStep } = useTranslation('screen-Telehealth-PreVisit-steps');
  const navigation = useNavigation();
  const hasLeft = useIsClosed();
  const dispatch = useDispatch();
  const { hideCurrentDialog } = useDialog();
  const showProviderUnavailable = useProviderUnavailableDialog();
  const { write, reportFailure } = useVisitWrite();
  const isFFA = useSelector(selectors.isFFASelector);
  const isSearching = useSelector(selectors.isFFASearchingSelector);
  const [deniedPermissions, setDeniedPermissions] = useState<CallPermission[]>([]);

  // The patient may have granted the permissions in the system settings. The notice stays until
  // none is missing.
  useOnReturn(async () => {
    if ((await permissions.missingCallPermissions()).length === 0) setDeniedPermissions([]);
  });

  // The flag lives in the store and outlasts this screen, so unmounting has to reset it.
  useEffect(() => () => void dispatch(actions.setFFASearching(false)), [dispatch]);

  const onStartFailed = (error: unknown) => {
    if (hasLeft()) return crashLog.recordError(error);
    // Ends the registered search, so that a provider who turns up after the failure isn't joined.
    takeSearch();
    dispatch(actions.setFFASearching(false));
    if (isProviderOffline(error)) showProviderUnavailable(error);
    else if (error instanceof UnclearError) reportFailure(error, tStep('unclearStart'));
    else reportFailure(error, t('toast.noProvidersFound'));
  };

  const handleContinue = async () => {
    const denied = await permissions.requestCallPermissions();
    setDeniedPermissions(denied);
    // The prompts take time, and a patient who has moved to another screen meanwhile must not
    // start a visit.
    if (denied.length > 0 || !navigation.isFocused()) return;

    crashLog.log(`TelehealthVisitCost_handleContinue() - isFFA=${isFFA}`);
    if (isFFA) {
      dispatch(actions.setFFASearching(true));
      beginSearch(hasLeft);
      AmwellModule.findFirstAvailable().catch(onStartFailed);
    } else {
      recordTelehealthEvent(AnalyticEventName.AmwellVisitStart);
      void interactionAnalytics.logEvent(AnalyticsEvent.AMWELL_VISIT_START);
      // The start and the undo share this one object, so the cancellation applies to the visit
      // that was started here.
      const visit = newVisit(hasLeft);
      await write(() => startVisit(visit), {
        // The patient may have been asked whether they want to exit.
        onDone: (_, isAway) => isAway || hideCurrentDialog(),
        onFailure: onStartFailed,
        undo: () => cancelAbandonedVisit(visit, error => reportFailure(error, tStep('mayBeOpen'))),
      });
    }
  };

  return { isSearching, deniedPermissions, handleContinue };
};
