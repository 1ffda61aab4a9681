/*
 * Closes the onboarding with a status list and a way into the app. The account's e-mail status
 * decides the buttons: an approved address gives a single finish button, anything else a continue
 * button with a way back to e-mail verification. Finishing reads the stored registration, moves to
 * the end screen and confirms the new account in a toast.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Icon, RootView, Text } from '#/components/base';
import { BottomButtons } from '#/components/partial/BottomButtons';
import { OnboardingStatusList } from '#/components/partial/OnboardingStatusList';
import { spacing } from '#/components/theme';
import { useUserAccount } from '#/core/account/userAccount.host';
import { AnalyticsSource, AnalyticsUserFlow } from '#/core/analytics/interactionEvents';
import { pressReporter } from '#/core/analytics/pressReporter';
import { jump } from '#/core/routing';
import StorageKeys from '#/core/StorageKeys';
import { readStored } from '#/core/store/persistence';
import { useToasts } from '#/core/toasts';

const reportPress = pressReporter(AnalyticsUserFlow.ONBOARDING_NEW, AnalyticsSource.ONBOARDING_STATUS);

/** The end of the sign-up: what is done, and what is left to verify. */
export const OnboardingStatus = () => {
  const { t } = useTranslation('screen-Onboarding-OnboardingStatus');
  const { showToast } = useToasts();
  const { data } = useUserAccount();
  // While the account is loading or missing this is false, so the screen starts with the continue
  // and back buttons.
  const isEmailVerified = data?.viewer?.user?.account?.emailVerificationStatus === 'approved';

  // Serves both titles of the primary button, so an unverified address doesn't keep the patient
  // out of the app.
  const finishPressed = async () => {
    reportPress('Finish');
    const registration = await readStored<{ type?: string }>(StorageKeys.EPION_PREREGISTER);
    jump('Dashboard');
    // A second jump follows the one to the dashboard, so a virtual registration ends on the
    // facilities. With no stored registration, or one of another type, the dashboard stays.
    if (registration?.type === 'virtual_registration') jump('UrgentCareFacilities');
    const content = (
      <Text variant="body2Bold" color="brandPrimary">
        {t('accountCreated')}
      </Text>
    );
    showToast({ content, icon: 'check' });
  };

  return (
    <View style={styles.screen}>
      <RootView>
        <Icon name="user-thin-border" size={84} color="brandPrimary" style={styles.icon} />
        <OnboardingStatusList style={styles.list} />
      </RootView>
      <BottomButtons
        variant="vertical"
        primary={{ title: isEmailVerified ? t('finish') : t('continue'), onPress: finishPressed }}
        secondary={
          isEmailVerified
            ? undefined
            : { title: t('back'), onPress: () => jump('OnboardingEmailVerification') }
        }
      />
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1 },
  icon: { alignSelf: 'center' },
  list: { marginTop: spacing.gutter },
});
