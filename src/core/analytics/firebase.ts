/*
 * Sets the first properties for interaction analytics, enables the crash log and logs screen
 * views. Nothing here is awaited, so callers carry on at once.
 */
import { crashLog, interactionAnalytics } from '@wren/device';
import { AnalyticsEvent, AnalyticsSource, AnalyticsUserFlow } from './interactionEvents';

export const configure = () => {
  void Promise.allSettled([
    interactionAnalytics.setUserProperty('environment', 'prod'),
    interactionAnalytics.setUserProperty('authenticated', 'false'),
    crashLog.enable(),
  ]);
};

/** The place picker is shared by several flows; the screen that opened it identifies the flow. */
const pickerOrigin = (openedFrom: string) => {
  // Matches part of the name, so `DashboardHeader` counts too, and is reported under the fixed
  // home source instead of its own name.
  if (openedFrom.includes('Dashboard'))
    return { user_flow: AnalyticsUserFlow.HOME, source: AnalyticsSource.HOME };
  if (openedFrom === 'ProviderAvailabilitySearch')
    return { user_flow: AnalyticsUserFlow.SCHEDULE_VISIT, source: openedFrom };
  if (openedFrom.includes('Telehealth'))
    return { user_flow: AnalyticsUserFlow.GET_VIRTUAL_URGENT_CARE, source: openedFrom };
  if (openedFrom === 'UrgentCareFacilities')
    return { user_flow: AnalyticsUserFlow.FIND_ORIOLE, source: openedFrom };
  return { user_flow: '', source: '' };
};

export const logScreenViewEvent = (screenName: string, parameters?: { navigationFrom?: string }) => {
  // Falsy for other screens and without an opener. Spreading that adds nothing, so the origin
  // fields are absent, not empty.
  const openedFrom = screenName === 'SetAddress' && parameters?.navigationFrom;
  void interactionAnalytics.logEvent(AnalyticsEvent.SCREEN_VIEW, {
    screenName,
    ...(openedFrom && pickerOrigin(openedFrom)),
  });
};
