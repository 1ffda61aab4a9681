/*
 * Builds a single-screen app from the package's shared pieces: its providers, header, list, error
 * views and modal. The bridge params enter at `RootProviders`, and the screen's parts reach the
 * app's context, the query and the host's actions through hooks, so they must be rendered inside
 * those providers. The screen itself holds no data; each part below the title fetches or keeps
 * what it needs.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import type { IAppContext } from '@wren/mobile-bridge';
import { AnalyticEventName, AnalyticSegmentSource, useAnalytics } from '@wren/mobile-bridge/src/analytics';
import {
  HeaderDefault,
  RootView,
  Title,
  TitleContainer,
  useScrollAnimationHandler,
  withScrollAnimation,
} from '@wren/mobile-bridge/src/chrome';
import { NavigationMap, useApp, useAppActions } from '@wren/mobile-bridge/src/contract';
import {
  ConnectAccountErrorScreen,
  checkAccountError,
  ErrorScreen,
  ListEmpty,
  ListLoading,
  Modal,
} from '@wren/mobile-bridge/src/panels';
import { SvgAssets } from '@wren/mobile-bridge/src/pictures';
import { useDemographics } from '@wren/mobile-bridge/src/queries';
import { RootProviders } from '@wren/mobile-bridge/src/router/RootProviders';
import { AppActionsProvider } from '@wren/mobile-bridge/src/standAlone/AppActionsProvider';
import { WuiButton, WuiListItem } from '@wren/mobile-ui';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

/**
 * Used for both the header bar and the large title in the scrolling content, so the two read the
 * same.
 */
const TITLE = 'Sample screen';

/** A button for each call that the package can make to its host. */
const HostCalls = () => {
  const recordEvent = useAnalytics();
  const host = useAppActions();
  // The keys are the button texts. To add a call, add an entry; the buttons are built from this
  // object.
  const calls = {
    'Record event': () => recordEvent(AnalyticEventName.viewProfile, { source: 'sample' }),
    'Trace performance': () => {
      // Start and stop are given the same name, which is what pairs them, and both run in one
      // press.
      host.startManualTracking('sample');
      host.stopManualTracking('sample');
    },
    'Report error': () => host.nonFatalReporting('A sample of an error'),
    'Open host screen': () => host.navigate(new NavigationMap('DecisionFlow', new Map()).toJson()),
  };
  return (
    <View style={styles.calls}>
      {Object.entries(calls).map(([name, call]) => (
        <WuiButton key={name} buttonVariant="secondary" text={name} onPress={call} />
      ))}
    </View>
  );
};

/**
 * The order of the checks decides what is seen. An account error wins even over loaded data, and
 * loading hides entries that are already there. Another error takes the screen only when there is
 * nothing to list, so entries that came along with an error stay visible.
 */
const Content = () => {
  const { appContext } = useApp();
  const { data, error, loading } = useDemographics();
  // Drops empty values and the type name that GraphQL adds: a first name "Ada", a null middle name
  // and `__typename` leave one row, "Ada". Missing data gives an empty list, not a failure.
  const entries = Object.entries(data?.patient?.demographics ?? {}).filter(
    ([name, value]) => value && name !== '__typename',
  );

  if (checkAccountError(appContext, error)) return <ConnectAccountErrorScreen />;
  if (loading) return <ListLoading />;
  if (error && !entries.length) return <ErrorScreen error={error} source={AnalyticSegmentSource.N_A} />;
  if (!entries.length)
    return <ListEmpty title="No personal information" iconWren={<SvgAssets.NoDocumentsWren />} />;
  return entries.map(([name, value]) => <WuiListItem key={name} title={String(value)} />);
};

const Explanation = () => {
  // The modal stays mounted and is only told whether to show, so closing it must come back here
  // through `onClose`.
  const [isOpen, setIsOpen] = useState(false);
  return (
    <View style={styles.calls}>
      <WuiButton buttonVariant="link" text="Explain" onPress={() => setIsOpen(true)} />
      <Modal
        icon={SvgAssets.HouseArrow}
        title="What this is"
        description="A screen that belongs to no feature and shows what all of them share."
        visible={isOpen}
        onClose={() => setIsOpen(false)}
      />
    </View>
  );
};

/** A typical feature screen: a collapsing title, one query, and a view for each load state. */
const SampleScreen = withScrollAnimation(() => {
  // The handler has to be passed to the `ScrollView` that holds the title. Its throttle of 5 ms is
  // shorter than a frame at 60 Hz, about 17 ms, so the animation can follow each frame.
  const onScroll = useScrollAnimationHandler();
  return (
    <RootView>
      <HeaderDefault title={TITLE} />
      <ScrollView onScroll={onScroll} scrollEventThrottle={5} contentContainerStyle={styles.screen}>
        <TitleContainer>
          <Title text={TITLE} />
        </TitleContainer>
        <Content />
        <HostCalls />
        <Explanation />
      </ScrollView>
    </RootView>
  );
});

/**
 * Created once, outside the components: a navigator made during a render would be a new component
 * type each time and lose its state. When the sample is mounted twice, each has its own
 * `NavigationContainer` and so its own navigation state.
 */
const Stack = createStackNavigator();

/** A sample of the package that belongs to no feature. */
export const SamplePart = ({ params }: { params: IAppContext }) => (
  <NavigationContainer>
    <AppActionsProvider>
      <RootProviders bridgeParams={params}>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="Sample" component={SampleScreen} />
        </Stack.Navigator>
      </RootProviders>
    </AppActionsProvider>
  </NavigationContainer>
);

/**
 * `flexGrow` lets short content, such as the empty list, still fill the height of the screen.
 */
const styles = StyleSheet.create({
  screen: { flexGrow: 1 },
  calls: { gap: 8, padding: 20 },
});
