import { useUpcomingVisitsContext } from '../UpcomingVisitsContext';
import { useVisitsNavigation } from '../useVisitsNavigation';

/** Opens a visit's web page, through the host when the visit is embedded in a host screen. */
export const useOpenVisitsPage = () => {
  const { navigateToVisitsWebView } = useUpcomingVisitsContext();
  const { navigate } = useVisitsNavigation();
  return navigateToVisitsWebView ?? ((uri: string) => navigate('Web View', { uri }));
};
