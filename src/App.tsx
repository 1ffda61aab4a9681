import { ApolloProvider } from '@apollo/client/react';
import { ActionSheetProvider } from '@expo/react-native-action-sheet';
import { StatusBar, StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider as StoreProvider } from 'react-redux';
import { BehindDialogs, DialogRoot } from './components/dialog';
import { nativeDriver } from './components/nativeDriver';
import { FontsProvider } from './components/theme/FontsProvider';
import { ToastProvider } from './components/toast';
import { configure as configureCountly } from './core/analytics/countly';
import { configure as configureFirebase } from './core/analytics/firebase';
import { DialogProvider } from './core/dialogs';
import hostClient from './core/graphql/hostClient';
import { BiometricUnlockProvider } from './core/lock';
import { initializeStore } from './core/store';
import { CardStack } from './navigation/CardStack';
import { NavigationProvider } from './navigation/NavigationProvider';
import {
  AmwellMessagingProvider,
  AppointmentBookingProvider,
  AvailabilitySearchProvider,
} from './placeholders';
import { TranslationProvider } from './translation/TranslationProvider';

/** Written out, so that a patient's build leaves the developers' pages out altogether. */
const developerPage =
  process.env.EXPO_PUBLIC_DEV_MODE === 'true' && require('./dev/DeveloperPages').developerPage();

configureFirebase();
configureCountly().catch(() => {});
const store = initializeStore();

/** Each provider serves all that stand below it: dialogs and toasts are drawn inside every one of them. */
export const App = () => (
  <GestureHandlerRootView style={styles.screen}>
    <ApolloProvider client={hostClient}>
      <TranslationProvider>
        <SafeAreaProvider>
          <FontsProvider>
            <DialogProvider>
              <ActionSheetProvider useNativeDriver={nativeDriver}>
                <ToastProvider>
                  <StoreProvider store={store}>
                    <BiometricUnlockProvider>
                      <AvailabilitySearchProvider>
                        <AmwellMessagingProvider>
                          <AppointmentBookingProvider>
                            <StatusBar backgroundColor="transparent" barStyle="dark-content" />
                            <BehindDialogs>
                              {developerPage || (
                                <NavigationProvider>
                                  <CardStack />
                                </NavigationProvider>
                              )}
                            </BehindDialogs>
                            <DialogRoot />
                          </AppointmentBookingProvider>
                        </AmwellMessagingProvider>
                      </AvailabilitySearchProvider>
                    </BiometricUnlockProvider>
                  </StoreProvider>
                </ToastProvider>
              </ActionSheetProvider>
            </DialogProvider>
          </FontsProvider>
        </SafeAreaProvider>
      </TranslationProvider>
    </ApolloProvider>
  </GestureHandlerRootView>
);

const styles = StyleSheet.create({ screen: { flex: 1 } });
