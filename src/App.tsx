import { ApolloProvider } from '@apollo/client/react';
import { TelehealthSimulatorPage } from '@wren/device';
import type { PropsWithChildren } from 'react';
import { Dimensions, StatusBar, StyleSheet } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider as StoreProvider } from 'react-redux';
import { GestureRoot } from './components/GestureRoot';
import { Layer } from './components/Layer';
import { FontsProvider } from './components/theme/FontsProvider';
import { configure as configureCountly } from './core/analytics/countly';
import { configure as configureFirebase } from './core/analytics/firebase';
import { AppointmentBookingProvider } from './core/booking/appointmentBooking';
import { AvailabilitySearchProvider } from './core/booking/availabilitySearch';
import hostClient from './core/graphql/hostClient';
import { BiometricUnlockProvider } from './core/lock';
import { initializeStore } from './core/store';
import { AmwellMessagingProvider } from './core/telehealth/amwellMessaging';
import { CardStack } from './navigation/CardStack';
import { LogoIntro } from './navigation/intro/LogoIntro';
import { LockGuard } from './navigation/lock/LockGuard';
import { NavigationProvider } from './navigation/NavigationProvider';
import { TranslationProvider } from './translation/TranslationProvider';

/** The variable is spelled out so that production builds drop the developers' pages. */
const developerPage =
  process.env.EXPO_PUBLIC_DEV_MODE === 'true' && require('./dev/DeveloperPages').developerPage();

configureFirebase();
configureCountly().catch(() => {});
const store = initializeStore();

/** Known up front, so that the first render doesn't wait for a measurement. */
const initialMetrics = () => {
  const { width, height } = Dimensions.get('window');
  const insets = { top: 0, right: 0, bottom: 0, left: 0 };
  return initialWindowMetrics ?? { insets, frame: { x: 0, y: 0, width, height } };
};

const CareProviders = ({ children }: PropsWithChildren) => (
  <AvailabilitySearchProvider>
    <AmwellMessagingProvider>
      <AppointmentBookingProvider>{children}</AppointmentBookingProvider>
    </AmwellMessagingProvider>
  </AvailabilitySearchProvider>
);

/** The app's screens, wrapped in their providers. */
const screens = (
  <LogoIntro>
    <LockGuard>
      <Layer Providers={CareProviders}>
        <NavigationProvider>
          <CardStack />
        </NavigationProvider>
        <TelehealthSimulatorPage />
      </Layer>
    </LockGuard>
  </LogoIntro>
);

export const App = () => (
  <GestureRoot style={styles.screen}>
    <ApolloProvider client={hostClient}>
      <TranslationProvider>
        <SafeAreaProvider initialMetrics={initialMetrics()}>
          <FontsProvider>
            <StoreProvider store={store}>
              <BiometricUnlockProvider>
                <StatusBar backgroundColor="transparent" barStyle="dark-content" />
                {developerPage ? <Layer>{developerPage}</Layer> : screens}
              </BiometricUnlockProvider>
            </StoreProvider>
          </FontsProvider>
        </SafeAreaProvider>
      </TranslationProvider>
    </ApolloProvider>
  </GestureRoot>
);

const styles = StyleSheet.create({ screen: { flex: 1 } });
