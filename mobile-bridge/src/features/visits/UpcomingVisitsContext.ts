import { createContext, useContext } from 'react';

/** The navigation callbacks of a host that embeds the upcoming visits. */
export interface UpcomingVisitsNavigation {
  navigateToVisit: ((appointmentId: number) => void) | null;
  navigateToUpcomingVisits: (() => void) | null;
  navigateToVisitsWebView: ((uri: string) => void) | null;
}

export const UpcomingVisitsContext = createContext<UpcomingVisitsNavigation>({
  navigateToVisit: null,
  navigateToUpcomingVisits: null,
  navigateToVisitsWebView: null,
});

export const useUpcomingVisitsContext = () => useContext(UpcomingVisitsContext);
