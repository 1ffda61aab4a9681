import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { Image, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';
import { vozuridEdidavWordLogo } from '#/asset/img/index.generated';
import { Button, RootView, Text, TextDivider } from '#/components/base';
import { openMail } from '#/components/partial/openMail';
import { spacing } from '#/components/theme';
import { useSetAccessibilityFocus } from '#/core/accessibility';
import { AnalyticsSource, AnalyticsUserFlow } from '#/core/analytics/interactionEvents';
import { pressReporter } from '#/core/analytics/pressReporter';
import { useBiometricUnlock } from '#/core/lock';
import { useRouteParams } from '#/core/routing';
import { useGoBack } from '#/core/routing/useGoBack';
import { settings } from '#/core/settings';
import { selectors as addressSelectors } from '#/core/store/address';
import { actions, selectors } from '#/core/store/auth';
import { useThunkDispatch } from '#/core/store/useThunkDispatch';

const reportPress = pressReporter(AnalyticsUserFlow.ONBOARDING_NEW, AnalyticsSource.ONBOARDING_SIGN_IN);

/** Where every sign-in starts. While the app is locked it offers no way past the lock. */
export const OnboardingSignIn = () => {
  const { t } = useTranslation('screen-Onboarding-OnBoardingSignIn');
  const navigation = useNavigation();
  const goBack = useGoBack();
  const params = useRouteParams<'OnboardingSignIn'>();
  const dispatch = useThunkDispatch();
  const { bottom } = useSafeAreaInsets();
  const { focusRef, setFocus } = useSetAccessibilityFocus();
  const { initialized, hasHardware, isEnrolled, biometricUnlockEnabled, guard } = useBiometricUnlock();
  const isSigningIn = useSelector(selectors.isLoadingSelector);
  const hasAddress = useSelector(addressSelectors.addressStreetCitySelector) !== '';
  const isLocked = guard === 'closed';

  useEffect(setFocus, [setFocus]);

  const createAccount = () => {
    reportPress('Create account');
    navigation.navigate('OnboardingSignUp');
  };

  const signIn = () => {
    // The first press closes the screen.
    if (!navigation.isFocused()) return;
    reportPress('Sign in');
    if (initialized && hasHardware && isEnrolled && biometricUnlockEnabled) {
      navigation.navigate('OnboardingSignInBiometrics', params);
      return;
    }
    if (!isLocked) navigation.goBack();
    void dispatch(actions.logIn());
  };

  const resetPassword = () => {
    reportPress('Forgot password');
    navigation.navigate('PasswordResetStack', { screen: 'ForgotPassword' });
  };

  const contactUs = () => {
    reportPress('Contact us');
    void openMail(settings.supportMailbox);
  };

  const skip = () => {
    reportPress('Skip for now');
    if (hasAddress) goBack();
    else navigation.navigate('OnboardingLocation');
  };

  return (
    <RootView contentContainerStyle={[styles.content, { paddingBottom: spacing.gutter + bottom }]}>
      <Text ref={focusRef} variant="title1" role="heading">
        {t('title')}
      </Text>
      <Image
        source={vozuridEdidavWordLogo}
        role="img"
        aria-label="Kestrel + Oriole"
        resizeMode="contain"
        style={styles.logo}
      />
      <Text color="textSecondary" style={styles.description}>
        {t('description')}
      </Text>
      {!isLocked && (
        <>
          <Button title={t('createAccount')} onPress={createAccount} />
          <TextDivider label={t('or')} marginVertical="standard" />
        </>
      )}
      <Button
        variant={isLocked ? 'primary' : 'secondary'}
        title={t('signIn')}
        isLoading={isLocked && isSigningIn}
        onPress={signIn}
      />
      <Button
        variant="text"
        title={t('forgotPassword')}
        onPress={resetPassword}
        style={styles.forgotPassword}
      />
      <View style={styles.bottomRow}>
        <Button variant="text" title={t('contactUs')} onPress={contactUs} />
        {!isLocked && <Button variant="text" title={t('skip')} onPress={skip} />}
      </View>
    </RootView>
  );
};

const styles = StyleSheet.create({
  content: { flexGrow: 1, padding: spacing.gutter },
  logo: { width: '100%', maxWidth: 326, height: 66, marginVertical: spacing.standard },
  description: { marginBottom: spacing.expanded },
  forgotPassword: { alignSelf: 'flex-start', marginTop: spacing.standard },
  bottomRow: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginTop: 'auto',
    paddingTop: spacing.gutter,
  },
});
