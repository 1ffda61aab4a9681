import { useRoute } from '@react-navigation/native';
import { useApp, useFeatureData, type WebSchedulerOptions } from '../../contract';

interface RouteOptions extends WebSchedulerOptions {
  /** Runs in each page of the scheduler before the patient is signed in. */
  injectedJavaScript?: string;
}

const given = (options: object = {}) =>
  Object.fromEntries(Object.entries(options).filter(([, value]) => value !== undefined && value !== null));

/** The host's feature data overrides the route's parameters. */
export const useSchedulerOptions = () => {
  const { AUTHENTICATED_WRN_SCHEDULER } = useApp().environmentVariables;
  const data = useFeatureData<WebSchedulerOptions>();
  const params = useRoute().params as RouteOptions | undefined;
  const defaults = {
    initialUrl: AUTHENTICATED_WRN_SCHEDULER,
    title: '',
    showBackButton: true,
    showCloseButton: true,
    hideHeader: false,
    hasDefaultHeader: false,
  };
  return {
    ...defaults,
    ...given(params),
    ...given(data),
    injectedJavaScript: params?.injectedJavaScript,
  } as typeof defaults & RouteOptions;
};
