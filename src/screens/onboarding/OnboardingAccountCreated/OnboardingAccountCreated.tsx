import { useNavigation } from '@react-navigation/native';
import { alerts } from '@wren/device';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { RootView } from '#/components/base';
import { BottomButtons } from '#/components/partial/BottomButtons';
import { AnalyticsSource, AnalyticsUserFlow } from '#/core/analytics/interactionEvents';
import { pressReporter } from '#/core/analytics/pressReporter';
import { AnalyticEventName, AnalyticSegmentSource, APP_BRAND } from '#/core/analytics/productEvents';
import { useAnalytics } from '#/core/analytics/useAnalytics';
import { FeatureStatus, RemoteConfigKeys } from '#/core/flags/remoteSwitches';
import { useIsFeatureFlagEnabled } from '#/core/flags/useIsFeatureFlagEnabled';
import { jump } from '#/core/routing';
import { triggerSignUpSignInFlow } from '#/core/session/identityProvider';
import { showSignInError } from '#/core/session/showSignInError';
import { actions } from '#/core/store/auth';
import { useThunkDispatch } from '#/core/store/useThunkDispatch';
import { StepMessage } from '#/screens/onboarding/StepMessage';

const { ONBOARDING_LEGACY, ONBOARDING_NEW, ONBOARDING_SERVICE_LAYER } = AnalyticsUserFlow;

/** Shown after sign-up, for the new patient's first sign-in. */
export const OnboardingAccountCreated = () => {
  const { t } = useTranslation('screen-Onboarding-OnboardingAccountCreated');
  const navigation = useNavigation();
  const dispatch = useThunkDispatch();
  const recordEvent = useAnalytics();
  const isServiceLayer = useIsFeatureFlagEnabled(RemoteConfigKeys.SIGN_UP_SLAYER, FeatureStatus.Enabled);

  const reportSignIn = () => {
    const userFlow = isServiceLayer ? ONBOARDING_SERVICE_LAYER : ONBOARDING_NEW;
    pressReporter(userFlow, AnalyticsSource.ONBOARDING_ACCOUNT_CREATED)('Sign in');
    recordEvent(AnalyticEventName.OnboardingAccountCreated, {
      source: AnalyticSegmentSource.N_A,
      appBrand: APP_BRAND,
      flow: isServiceLayer ? ONBOARDING_SERVICE_LAYER : ONBOARDING_LEGACY,
    });
  };

  const onPressSignIn = async () => {
    reportSignIn();
    try {
      const tokens = await dispatch(actions.signInWith(() => triggerSignUpSignInFlow(false)));
      // In a browser the app can be used while the page is open.
      if (!navigation.isFocused()) return;
      if (tokens) navigation.navigate('OnboardingSMSVerification');
      else {
        alerts.show(t('signInError'));
        jump('Dashboard');
      }
    } catch (error) {
      showSignInError(error);
    }
  };

  return (
    <View style={styles.screen}>
      <RootView scrollable={false}>
        <StepMessage icon="user-thin-border" title={t('title')} subtitle={t('subtitle')} />
      </RootView>
      <BottomButtons primary={{ title: t('signIn'), onPress: onPressSignIn }} />
    </View>
  );
};

const styles = StyleSheet.create({ screen: { flex: 1 } });
