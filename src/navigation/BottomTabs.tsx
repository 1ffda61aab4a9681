import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { CoveredContext } from '@wren/device';
import {
  BottomNavbar,
  Features,
  useHandlePortalInvite,
  useRefetchOnAppResume,
  useUnreadMessages,
} from '@wren/mobile-bridge';
import { hidden } from '@wren/mobile-ui';
import { createContext, use, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { PatientFetchErrorModal } from '#/components/partial/PatientFetchErrorModal';
import TabIcon from '#/components/partial/TabIcon';
import { FeatureStatus, RemoteConfigKeys } from '#/core/flags/remoteSwitches';
import { useFeatureStatus } from '#/core/flags/useFeatureStatus';
import { actions, selectors } from '#/core/store/auth';
import { selectors as telehealth } from '#/core/store/telehealth';
import { useFeatureFlags, useThunkDispatch } from '#/hooks';
import { TabsParamsContext, useReadyBridgeParams } from '#/hooks/bridge';
import { home } from '#/screens';
import { HomeStack } from './HomeStack';
import { useAppInit } from './launch/useAppInit';
import { MessagesTab } from './MessagesTab';
import { screenLayout } from './options';
import { ProfileStack } from './ProfileStack';
import { SecureMessagingStack } from './SecureMessagingStack';

/** Which messaging the practice offers; undefined until the flag has loaded. */
const MessagingContext = createContext<FeatureStatus | undefined>(undefined);

const tab = (title: string, icon: 'home' | 'shield' | 'user' | 'mail') => ({
  title,
  tabBarIcon: ({ focused }: { focused: boolean }) => <TabIcon focused={focused} baseName={icon} />,
});

const Tabs = createBottomTabNavigator({
  screenOptions: { headerShown: false },
  screenLayout,
  screens: {
    HomeStack: { screen: HomeStack, options: tab('Home', 'home') },
    MyHealthHome: { screen: home.screen('MyHealth'), options: tab('My health', 'shield') },
    ProfileStack: { screen: ProfileStack, options: tab('My account', 'user') },
    Messages: {
      screen: MessagesTab,
      options: tab('Messages', 'mail'),
      if: () => use(MessagingContext) === FeatureStatus.Enabled,
    },
    LegacyMessages: {
      screen: SecureMessagingStack,
      options: tab('Messages', 'mail'),
      if: () => use(MessagingContext) === FeatureStatus.Legacy,
    },
  },
});

/** The tab bar's patient data: the bridge params and the unread count. */
const usePatientsBar = () => {
  const isSignedIn = useSelector(selectors.isAuthenticatedSelector);
  const isAmwellAuthenticated = useSelector(telehealth.isAmwellAuthenticatedSelector);
  const patient = useReadyBridgeParams(Features.WebView);
  const { params } = patient;
  const { unreadCount } = useUnreadMessages(isAmwellAuthenticated, params);
  useHandlePortalInvite(params);
  useRefetchOnAppResume(params, true);
  return { patient, unreadCount: isSignedIn ? unreadCount : 0 };
};

/**
 * The tab navigator. It stays mounted, so the effects that run at launch and after each sign-in live here.
 */
export const BottomTabs = Tabs.with(({ Navigator }) => {
  const dispatch = useThunkDispatch();
  const messaging = useFeatureStatus(RemoteConfigKeys.MESSAGING, FeatureStatus.Enabled);
  const isAccountUnusable = useAppInit();
  const isCovered = use(CoveredContext) || isAccountUnusable;
  const { patient, unreadCount } = usePatientsBar();
  useFeatureFlags();
  // Memoised: these hooks change often, and the navigator would redraw all four tabs each time.
  const tabs = useMemo(
    () => (
      <Navigator
        tabBar={props => <BottomNavbar.TabBar {...props} />}
        screenOptions={({ route }) => (route.name === 'Messages' ? { tabBarBadge: unreadCount } : {})}
      />
    ),
    [Navigator, unreadCount],
  );

  return (
    <MessagingContext value={messaging}>
      <View {...hidden(isAccountUnusable)} style={styles.tabs}>
        <BottomNavbar bridgeParams={patient.params}>
          <TabsParamsContext value={patient}>
            <CoveredContext value={isCovered}>{tabs}</CoveredContext>
          </TabsParamsContext>
        </BottomNavbar>
      </View>
      {isAccountUnusable && <PatientFetchErrorModal signOut={() => dispatch(actions.clearAuth())} />}
    </MessagingContext>
  );
});

const styles = StyleSheet.create({ tabs: { flex: 1 } });
