/*
 * Turns the URL into a choice of brand, patient, feature and data, signs the patient in and mounts
 * the package with the result, above a log of what the host received. Without a feature it shows a
 * chooser, whose buttons write the choice into the URL and load the page again. State therefore
 * flows one way, from the URL through `useBridgeParams` to the mounted part, and a link is enough
 * to repeat a situation.
 */
import { appInfo, serverUrl } from '@wren/device';
import {
  AppContextType,
  type AuthObject,
  Features,
  type IAppContext,
  mapToFeature,
  RootNavigation,
} from '@wren/mobile-bridge';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Button, SegmentedControl, Text } from '#/components/base';
import { colors, spacing } from '#/components/theme';
import { getTokenFromPassword } from '#/core/session/tokenRequests';
import { environmentVariables } from '#/hooks/bridge/buildBridgeParams';
import { SamplePart } from './SamplePart';
import { useNativeSide } from './useNativeSide';

const PASSWORD = 'Sunny-Day-2026';
/**
 * Stands first among the chooser's buttons and selects `SamplePart` in place of the package's own
 * navigation.
 */
const SAMPLE = 'sample';
const brands = Object.values(AppContextType);
/** Sample patients, by how many records they have. */
const patients = { many: 'maximiliana', few: 'ben', none: 'newcomer', unknown: 'walter' };

interface Choice {
  brand: string;
  patient: string;
  /**
   * Null is what `URLSearchParams.get` returns for a missing parameter; it leads to the chooser.
   */
  feature?: string | null;
  /** The feature's data as JSON; defaults to a sample. */
  data?: string | null;
}

const signIn = async (patient: string): Promise<AuthObject> => {
  const tokens = await getTokenFromPassword(`${patient}@patients.example`, PASSWORD);
  const { access_token: accessToken, refresh_token: refreshToken } = tokens;
  return { lastAuthUser: patient, authToken: accessToken, accessToken, refreshToken };
};

/**
 * Undefined until the sign-in succeeds. The effect depends on the four strings, not on the choice
 * object, which `HostPage` builds anew on each render: with the object as a dependency, every
 * `setParams` would cause a render and so another sign-in. Given `data`, the feature is that name
 * with the parsed JSON; otherwise `mapToFeature` supplies it.
 */
const useBridgeParams = ({ brand, patient, feature, data }: Choice) => {
  const [params, setParams] = useState<IAppContext>();
  useEffect(() => {
    if (!feature) return;
    signIn(patient).then(authObject =>
      setParams({
        appContext: brand as AppContextType,
        authObject,
        requestedFeature: data
          ? { name: feature as Features, data: JSON.parse(data) }
          : mapToFeature(feature),
        environmentVariables: {
          ...environmentVariables,
          // Only the Wren host sets this page.
          AUTHENTICATED_WRN_SCHEDULER: `${serverUrl}/pages/wrn-scheduler`,
        },
        version: appInfo.version,
        isRequestProviderNoteEnabled: true,
        isMessagingTestResultsEnabled: true,
      }),
    );
  }, [brand, patient, feature, data]);
  return params;
};

/**
 * The choice only gives the starting values. Changes stay in local state until a feature button
 * writes them into the URL, without any `data`. A patient from the URL who is not in the list has
 * the index -1, but is still passed on by the buttons.
 */
const Chooser = ({ choice }: { choice: Choice }) => {
  const [brand, setBrand] = useState(choice.brand);
  const [patient, setPatient] = useState(choice.patient);
  return (
    <ScrollView contentContainerStyle={styles.chooser}>
      <SegmentedControl
        values={brands.map(value => ({ label: value, value }))}
        selectedIndex={brands.indexOf(brand as AppContextType)}
        onValueChange={setBrand}
      />
      <SegmentedControl
        values={Object.entries(patients).map(([label, value]) => ({ label, value }))}
        selectedIndex={Object.values(patients).indexOf(patient)}
        onValueChange={setPatient}
      />
      {[SAMPLE, ...Object.values(Features)].map(feature => (
        <Button
          key={feature}
          variant="secondary"
          onPress={() => location.assign(`?${new URLSearchParams({ feature, brand, patient })}`)}
        >
          {feature}
        </Button>
      ))}
    </ScrollView>
  );
};

/**
 * A demo host for the feature package. The URL sets the feature, its data, the brand and the patient;
 * `parts=2` mounts the sample twice, and `quiet` renders only the package.
 */
const HostPage = ({ parameters }: { parameters: URLSearchParams }) => {
  const received = useNativeSide();
  const choice = {
    brand: parameters.get('brand') ?? AppContextType.kestrel,
    patient: parameters.get('patient') ?? patients.many,
    feature: parameters.get('feature'),
    data: parameters.get('data'),
  };
  // Called before the early return to keep the order of hooks; without a feature its effect ends
  // before signing in.
  const params = useBridgeParams(choice);
  if (!choice.feature) return <Chooser choice={choice} />;

  // Both components take the same `params`, so the rest of the page need not know which is
  // mounted.
  const Part = choice.feature === SAMPLE ? SamplePart : RootNavigation;
  // With `parts=2` two views share the height equally and get the same params object, and their
  // calls land in one log. A missing `parts` counts as 1, and text that is no number gives a
  // length of 0, so nothing is mounted.
  return (
    <>
      {params &&
        Array.from({ length: Number(parameters.get('parts') ?? 1) }, (_, at) => (
          <View key={at} style={styles.part}>
            <Part params={params} />
          </View>
        ))}
      {!parameters.has('quiet') && (
        <ScrollView style={styles.log} role="log" aria-label="What the host received" tabIndex={0}>
          {received.map((line, at) => (
            <Text key={at} variant="body2">
              {line}
            </Text>
          ))}
        </ScrollView>
      )}
    </>
  );
};

/**
 * A `ScrollView` grows by default; `flexGrow: 0` keeps the log at its 112 and leaves the rest to
 * the parts.
 */
const styles = StyleSheet.create({
  part: { flex: 1 },
  chooser: { padding: spacing.gutter, gap: spacing.condensed },
  log: {
    flexGrow: 0,
    height: 112,
    padding: spacing.condensed,
    backgroundColor: colors.backgroundSecondary,
  },
});

export default HostPage;
