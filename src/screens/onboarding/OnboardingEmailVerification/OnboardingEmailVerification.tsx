import { useNavigation } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { RootView } from '#/components/base';
import { BottomButtonsList } from '#/components/partial/BottomButtonsList';
import { openInbox } from '#/core/account/openInbox';
import { AnalyticsSource, AnalyticsUserFlow } from '#/core/analytics/interactionEvents';
import { pressReporter } from '#/core/analytics/pressReporter';
import { useHideDialogs } from '#/core/dialogs/useHideDialogs';
import { StepMessage } from '#/screens/onboarding/StepMessage';
import { useEmailVerification } from './useEmailVerification';

const reportPress = pressReporter(
  AnalyticsUserFlow.ONBOARDING_NEW,
  AnalyticsSource.ONBOARDING_EMAIL_VERIFICATION,
);

export const OnboardingEmailVerification = () => {
  const { t } = useTranslation('screen-Onboarding-OnboardingEmailVerification');
  const { t: tInbox } = useTranslation('partial-EmailVerificationDialog');
  const navigation = useNavigation();
  const { isConfirming, isSending, resend } = useEmailVerification();
  useHideDialogs();

  const checkInbox = () => {
    reportPress('Check my inbox');
    openInbox(tInbox);
  };

  const resendEmail = () => {
    reportPress('Resend email');
    return resend();
  };

  const skip = () => {
    reportPress("I'll do it later");
    navigation.navigate('OnboardingStatus');
  };

  return (
    <View style={styles.screen}>
      <RootView>
        <StepMessage icon="mail-thin-border" title={t('title')} subtitle={t('subtitle')} />
      </RootView>
      <BottomButtonsList
        variant="vertical"
        buttons={[
          { title: t('openInbox'), onPress: checkInbox, isLoading: isConfirming },
          {
            title: t('resendEmail'),
            variant: 'secondary',
            onPress: resendEmail,
            isLoading: isConfirming || isSending,
          },
          { title: t('later'), variant: 'secondary', onPress: skip, isLoading: isConfirming },
        ]}
      />
    </View>
  );
};

const styles = StyleSheet.create({ screen: { flex: 1 } });
