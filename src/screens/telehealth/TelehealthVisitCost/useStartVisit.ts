import { useNavigation } from '@react-navigation/native';
import { AmwellModule, type CallPermission, crashLog, interactionAnalytics, permissions } from '@wren/device';
import { useOnReturn } from '@wren/mobile-ui';
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useDispatch, useSelector } from 'react-redux';
import { AnalyticsEvent } from '#/core/analytics/interactionEvents';
import { AnalyticEventName } from '#/core/analytics/productEvents';
import { useDialog } from '#/core/dialogs';
import { store } from '#/core/store';
import { actions, selectors } from '#/core/store/telehealth';
import { recordTelehealthEvent } from '#/core/telehealth/recordTelehealthEvent';
import { beginSearch } from '#/core/telehealth/visitEnd';
import { cancelAbandonedVisit, startVisit, UnclearStartError, useVisitWrite } from '#/hooks/visitWrites';
import { useProviderUnavailableDialog } from '#/screens/telehealth/useProviderUnavailableDialog';
import { isProviderOffline } from '#/screens/telehealth/visitCost';

/** Hands over to the vendor's waiting room or its search for a provider. `useAmwellEvent` takes it from there. */
export const useStartVisit = () => {
  const { t } = useTranslation('screen-Telehealth-PreVisit-TelehealthVisitCost');
  const { t: tStep } = useTranslation('screen-Telehealth-PreVisit-steps');
  const navigation = useNavigation();
  const dispatch = useDispatch();
  const { hideCurrentDialog } = useDialog();
  const showProviderUnavailable = useProviderUnavailableDialog();
  const { write, reportFailure } = useVisitWrite();
  const isFFA = useSelector(selectors.isFFASelector);
  const isSearching = useSelector(selectors.isFFASearchingSelector);
  const [deniedPermissions, setDeniedPermissions] = useState<CallPermission[]>([]);

  useOnReturn(async () => {
    if ((await permissions.missingCallPermissions()).length === 0) setDeniedPermissions([]);
  });

  // A patient who leaves must not be put into a billable visit. A screen unmounts only after its exit
  // animation.
  useEffect(() => {
    const abandonSearch = () => void dispatch(actions.setFFASearching(false));
    const stopListening = navigation.addListener('beforeRemove', abandonSearch);
    return () => {
      stopListening();
      abandonSearch();
    };
  }, [dispatch, navigation]);

  const onStartFailed = (error: unknown) => {
    dispatch(actions.setFFASearching(false));
    if (isProviderOffline(error)) showProviderUnavailable(error);
    else if (error instanceof UnclearStartError) reportFailure(error, tStep('unclearStart'));
    else reportFailure(error, t('toast.noProvidersFound'));
  };

  const onSearchFailed = (error: unknown) => {
    const hasLeft = !selectors.isFFASearchingSelector(store.getState());
    if (hasLeft) crashLog.recordError(error);
    else onStartFailed(error);
  };

  const handleContinue = async () => {
    const denied = await permissions.requestCallPermissions();
    setDeniedPermissions(denied);
    if (denied.length > 0 || !navigation.isFocused()) return;

    crashLog.log(`TelehealthVisitCost_handleContinue() - isFFA=${isFFA}`);
    if (isFFA) {
      dispatch(actions.setFFASearching(true));
      beginSearch();
      AmwellModule.findFirstAvailable().catch(onSearchFailed);
    } else {
      recordTelehealthEvent(AnalyticEventName.AmwellVisitStart);
      void interactionAnalytics.logEvent(AnalyticsEvent.AMWELL_VISIT_START);
      await write(() => startVisit(() => !navigation.isFocused()), {
        // The patient may have been asked whether they want to exit.
        onDone: (_, hasLeft) => hasLeft || hideCurrentDialog(),
        onFailure: (error, hasLeft) => (hasLeft ? crashLog.recordError(error) : onStartFailed(error)),
        undo: () => cancelAbandonedVisit(error => reportFailure(error, tStep('mayBeOpen'))),
      });
    }
  };

  return { isSearching, deniedPermissions, handleContinue };
};
