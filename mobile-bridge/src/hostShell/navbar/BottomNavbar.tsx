import ThemeProvider from '@wren/mobile-ui/src/theme';
import WuiToastProvider from '@wren/mobile-ui/src/WuiToastProvider';
import { type ReactNode, useMemo } from 'react';
import { ApolloProvider, configurationOf } from '../../client';
import { AppContextType, AppProvider, Features, type IAppContext, useApp } from '../../contract';
import { RootStatusBar } from '../../router/RootStatusBar';
import { TabBar } from './TabBar';

/** Empty parameters in the host's brand, used while the real ones are being built. */
const NOBODY: IAppContext = {
  appContext: AppContextType.kestrel,
  authObject: { lastAuthUser: '', authToken: '', accessToken: '', refreshToken: '' },
  environmentVariables: {
    BASE_URL: '',
    GOOGLE_API_KEY: '',
    APP_KEY: '',
    TERN_API_URL: '',
    AUTHENTICATED_ORIOLE_SCHEDULER: '',
    AUTHENTICATED_WRN_SCHEDULER: '',
    REQUEST_PROVIDER_NOTE_ORIOLE_URL: '',
  },
  requestedFeature: Features.FeatureList,
  version: '',
};

interface BottomNavbarProps {
  bridgeParams?: IAppContext;
  /** The host's tab navigator, with `BottomNavbar.TabBar` as its bar. */
  children: ReactNode;
}

/** Themes the host's tabs, and provides the package's context to what renders inside them. */
export const BottomNavbar = ({ bridgeParams = NOBODY, children }: BottomNavbarProps) => {
  const app = useMemo(() => ({ ...bridgeParams, requestedFeature: Features.FeatureList }), [bridgeParams]);
  return (
    <AppProvider value={app}>
      <ThemeProvider theme={app.appContext}>
        <WuiToastProvider>
          <RootStatusBar />
          {children}
        </WuiToastProvider>
      </ThemeProvider>
    </AppProvider>
  );
};

/** Wraps package content inside a tab; it renders once someone is signed in. */
const TabScreenProviders = ({ children }: { children: ReactNode }) => (
  <ApolloProvider {...configurationOf(useApp())}>{children}</ApolloProvider>
);

BottomNavbar.TabBar = TabBar;
BottomNavbar.TabScreenProviders = TabScreenProviders;
