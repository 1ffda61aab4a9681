/*
 * Returns a callback that records the click with its source and then asks the host to navigate.
 * Wren opens its scheduler web view with header options, while any other app context opens the
 * decision flow without options.
 */
import { AnalyticEventName, AnalyticSegmentSource, useAnalytics } from '../../analytics';
import { AppContextType, NavigationMap, useApp, useAppActions } from '../../contract';

const schedulerOptions = new Map([
  ['showBackButton', 'true'],
  ['showCloseButton', 'true'],
  ['hasDefaultHeader', 'true'],
]);

/** Asks the host to open its booking flow. */
export const useNavigateToBooking = (source: AnalyticSegmentSource = AnalyticSegmentSource.myVisits) => {
  const { appContext } = useApp();
  const { navigate } = useAppActions();
  const recordEvent = useAnalytics();
  const destination =
    appContext === AppContextType.wren
      ? new NavigationMap('wrnAuthSchedulerWebview', schedulerOptions)
      : new NavigationMap('DecisionFlow', new Map());

  return () => {
    recordEvent(AnalyticEventName.myVisitsClickBookAVisit, { source });
    navigate(destination.toJson());
  };
};
