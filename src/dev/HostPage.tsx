/*
 * Signs a sample patient in and mounts the package's navigation with the tokens, above a log of
 * the calls that the package makes to its host. Without a feature in the URL it lists the features
 * instead, and pressing one loads the page again with the choice in the query. The URL is thus the
 * source of every choice, and a reload repeats the same one.
 */
import { appInfo } from '@wren/device';
import {
  type AppContextType,
  type AuthObject,
  Features,
  type IAppContext,
  mapToFeature,
  RootNavigation,
} from '@wren/mobile-bridge';
import { Suspense, useEffect, useState } from 'react';
import { NativeModules, ScrollView, StyleSheet, View } from 'react-native';
import { Button, Text } from '../components/base';
import { colors, spacing } from '../components/theme';
import { getTokenFromPassword } from '../core/session/tokenRequests';
import { environmentVariables } from '../hooks/bridge/buildBridgeParams';

const PASSWORD = 'Sunny-Day-2026';

/**
 * One access token fills both `authToken` and `accessToken`.
 */
const signIn = async (patient: string): Promise<AuthObject> => {
  const { access_token: accessToken, refresh_token: refreshToken } = await getTokenFromPassword(
    `${patient}@patients.example`,
    PASSWORD,
  );
  return { lastAuthUser: patient, authToken: accessToken, accessToken, refreshToken };
};

/** The host's native side, which writes down what the package hands over. */
const useNativeSide = () => {
  const [received, setReceived] = useState<string[]>([]);
  // The initialiser runs once, so the package keeps the same object across renders.
  const [native] = useState(() => {
    // Puts the newest line first, such as "startEvent" followed by its values. The updater form
    // adds to the current lines, so calls in quick succession don't overwrite each other.
    const note =
      (name: string) =>
      (...values: string[]) =>
        setReceived(lines => [[name, ...values].join(' '), ...lines]);
    const answer = async () => false;
    return {
      nonFatalReporting: note('nonFatalReporting'),
      startManualTracking: note('startManualTracking'),
      stopManualTracking: note('stopManualTracking'),
      startEvent: note('startEvent'),
      cancelEvent: note('cancelEvent'),
      endEvent: note('endEvent'),
      recordEvent: note('recordEvent'),
      navigate: note('navigate'),
      goBack: note('goBack'),
      isLegacyHeaderColorsEnabled: answer,
      isRequestProviderNoteEnabled: answer,
    };
  });
  // Assigned while rendering, not in an effect, so the object is in place before `RootNavigation`
  // below first renders.
  NativeModules.MobileBridgeNative = native;
  return received;
};

/** A host around the feature package: the address names the feature, the brand and the patient. */
const HostPage = ({ parameters }: { parameters: URLSearchParams }) => {
  const received = useNativeSide();
  const [params, setParams] = useState<IAppContext>();
  const brand = (parameters.get('brand') ?? 'kestrel') as AppContextType;
  const patient = parameters.get('patient') ?? 'maximiliana';
  const feature = parameters.get('feature');

  // Until the sign-in succeeds `params` stays undefined and the upper pane is empty. A new brand,
  // patient or feature signs in again.
  useEffect(() => {
    if (!feature) return;
    signIn(patient).then(authObject =>
      setParams({
        appContext: brand,
        authObject,
        requestedFeature: mapToFeature(feature),
        environmentVariables,
        version: appInfo.version,
      }),
    );
  }, [brand, patient, feature]);

  // `changes` is spread last and so wins over the current brand and patient. An address that is
  // only a query keeps the path.
  const open = (changes: Record<string, string>) =>
    location.assign(`?${new URLSearchParams({ brand, patient, ...changes })}`);

  if (!feature) {
    return (
      <ScrollView contentContainerStyle={styles.list}>
        {Object.values(Features).map(name => (
          <Button key={name} variant="secondary" onPress={() => open({ feature: name })}>
            {name}
          </Button>
        ))}
      </ScrollView>
    );
  }
  return (
    <>
      <View style={styles.full}>
        <Suspense>{params && <RootNavigation params={params} />}</Suspense>
      </View>
      <ScrollView style={styles.log} role="log">
        {received.map((line, at) => (
          <Text key={at} variant="body2">
            {line}
          </Text>
        ))}
      </ScrollView>
    </>
  );
};

/**
 * The package takes the height that the log, at most 120 high, leaves over.
 */
const styles = StyleSheet.create({
  full: { flex: 1 },
  list: { padding: spacing.gutter, gap: spacing.condensed },
  log: { maxHeight: 120, padding: spacing.condensed, backgroundColor: colors.backgroundSecondary },
});

export default HostPage;
