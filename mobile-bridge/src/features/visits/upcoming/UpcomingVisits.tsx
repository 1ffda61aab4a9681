import { ThemeProvider } from '@wren/mobile-ui';
import { useMemo } from 'react';
import { ApolloProvider, configurationOf } from '../../../client';
import { AppProvider, type IAppContext } from '../../../contract';
import { UpcomingVisitsContext, type UpcomingVisitsNavigation } from '../UpcomingVisitsContext';
import { UpcomingVisitsSection } from './UpcomingVisitsSection';

interface UpcomingVisitsProps extends Partial<UpcomingVisitsNavigation> {
  bridgeParams: IAppContext;
  /** Called once the visits, or why there are none, are on the screen. */
  onLoaded?: () => void;
}

/** The patient's next visits, for a host to embed in its own screen. */
export const UpcomingVisits = ({
  bridgeParams,
  onLoaded,
  navigateToVisit = null,
  navigateToUpcomingVisits = null,
  navigateToVisitsWebView = null,
}: UpcomingVisitsProps) => {
  const navigation = useMemo(
    () => ({ navigateToVisit, navigateToUpcomingVisits, navigateToVisitsWebView }),
    [navigateToVisit, navigateToUpcomingVisits, navigateToVisitsWebView],
  );
  return (
    <ThemeProvider theme={bridgeParams.appContext}>
      <AppProvider value={bridgeParams}>
        <ApolloProvider {...configurationOf(bridgeParams)}>
          <UpcomingVisitsContext value={navigation}>
            <UpcomingVisitsSection onLoaded={onLoaded} />
          </UpcomingVisitsContext>
        </ApolloProvider>
      </AppProvider>
    </ThemeProvider>
  );
};
