import { ThemeProvider, WuiToastProvider } from '@wren/mobile-ui';
import type { ReactNode } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { ApolloProvider, configurationOf } from '../client';
import { AppProvider, type IAppContext } from '../contract';

interface RootProvidersProps {
  bridgeParams: IAppContext;
  children: ReactNode;
}

/** All providers that a package screen needs, except the host's callbacks. */
export const RootProviders = ({ bridgeParams, children }: RootProvidersProps) => (
  <SafeAreaProvider>
    <AppProvider value={bridgeParams}>
      {/* Wraps the toasts, which are themed too. */}
      <ThemeProvider theme={bridgeParams.appContext}>
        <WuiToastProvider>
          <ApolloProvider {...configurationOf(bridgeParams)}>{children}</ApolloProvider>
        </WuiToastProvider>
      </ThemeProvider>
    </AppProvider>
  </SafeAreaProvider>
);
