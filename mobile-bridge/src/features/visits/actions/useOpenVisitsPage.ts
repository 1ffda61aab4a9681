import { useUpcomingVisitsContext } from '../UpcomingVisitsContext';
import { useVisitsNavigation } from '../useVisitsNavigation';

/** Opens a page that belongs to a visit: through the host where the visit stands on the host's own screen. */
export const useOpenVisitsPage = () => {
  const { navigateToVisitsWebView } = useUpcomingVisitsContext();
  const { navigate } = useVisitsNavigation();
  return navigateToVisitsWebView ?? ((uri: string) => navigate('Web View', { uri }));
};
