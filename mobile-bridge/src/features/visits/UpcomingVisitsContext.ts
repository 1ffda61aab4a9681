import { createContext, useContext } from 'react';

/** How a host that shows the next visits on a screen of its own opens what belongs to them. */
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
