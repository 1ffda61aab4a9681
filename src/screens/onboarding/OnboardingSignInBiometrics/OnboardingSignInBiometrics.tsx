import { useEffect, useEffectEvent } from 'react';
import { useForm, useWatch } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Button, Checkbox, ErrorText, Icon, Text } from '#/components/base';
import { FormFrame } from '#/components/forms/FormFrame';
import { EMAIL_INPUT, FormTextInput } from '#/components/forms/FormTextInput';
import { formStyles } from '#/components/forms/formStyles';
import { PasswordField } from '#/components/forms/PasswordField';
import { spacing } from '#/components/theme';
import { useSetAccessibilityFocus } from '#/core/accessibility';
import { AnalyticsSource, AnalyticsUserFlow } from '#/core/analytics/interactionEvents';
import { pressReporter } from '#/core/analytics/pressReporter';
import { useBiometricUnlock } from '#/core/lock';
import { useInputs } from '#/core/useInputs';
import { useSignIns } from './useSignIns';

const reportPress = pressReporter(
  AnalyticsUserFlow.ONBOARDING_NEW,
  AnalyticsSource.ONBOARDING_SIGN_IN_BIOMETRICS,
);

/** Signs in, and unlocks the app, with the phone's biometrics or with e-mail address and password. */
export const OnboardingSignInBiometrics = () => {
  const { t } = useTranslation('screen-Onboarding-OnBoardingSignInBiometrics');
  const { bottom } = useSafeAreaInsets();
  const { focusRef, setFocus } = useSetAccessibilityFocus();
  const { initialized, hasHardware, hasCredentials, isEnrolled, bioAuthTypeName } = useBiometricUnlock();
  const { isBusy, problem, signInWithPassword, signInWithBiometrics } = useSignIns();
  const canUseBiometrics = Boolean(initialized && hasHardware && hasCredentials && isEnrolled);

  const rules = { required: t('error.required') };
  const { control, handleSubmit } = useForm({
    defaultValues: { email: '', password: '' },
    mode: 'onTouched',
  });
  const { email, password } = useWatch({ control });

  const submit = handleSubmit(values => {
    if (isBusy) return;
    reportPress('Sign in');
    return signInWithPassword(values.email, values.password);
  });
  const [emailInput, passwordInput] = useInputs(2, submit);

  const unlock = () => {
    if (isBusy) return;
    reportPress('Unlock with biometrics', bioAuthTypeName ?? undefined);
    void signInWithBiometrics();
  };
  const unlockAtOnce = useEffectEvent(unlock);

  useEffect(setFocus, [setFocus]);
  useEffect(() => {
    if (canUseBiometrics) unlockAtOnce();
  }, [canUseBiometrics]);

  return (
    <FormFrame>
      <Icon name="kh-orl-logo" size={48} />
      <Text ref={focusRef} variant="title1" role="heading" style={styles.title}>
        {t('title')}
      </Text>
      <Text color="textSecondary">{t('description')}</Text>
      {problem && (
        <ErrorText variant="body1" style={styles.problem}>
          {t(`error.${problem}`)}
        </ErrorText>
      )}
      <FormTextInput
        control={control}
        name="email"
        rules={rules}
        label={t('label.emailAddress')}
        placeholder={t('placeholder.email')}
        {...EMAIL_INPUT}
        style={styles.firstField}
        {...emailInput}
      />
      <PasswordField
        control={control}
        name="password"
        rules={rules}
        label={t('label.password')}
        placeholder={t('placeholder.password')}
        showIcon="eye"
        style={formStyles.inputWrapper}
        {...passwordInput}
      />
      {canUseBiometrics && bioAuthTypeName && (
        <Pressable role="button" disabled={isBusy} onPress={unlock} style={styles.biometrics}>
          <Checkbox />
          <Text>{t(`unlockCta.${bioAuthTypeName}`)}</Text>
        </Pressable>
      )}
      <Button
        title={t('signIn')}
        isDisabled={!email || !password}
        isLoading={isBusy}
        onPress={submit}
        style={[styles.submit, { marginBottom: bottom }]}
      />
    </FormFrame>
  );
};

const styles = StyleSheet.create({
  title: { marginVertical: spacing.standard },
  problem: { marginTop: spacing.standard },
  firstField: { marginTop: spacing.gutter },
  biometrics: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: spacing.condensed,
    minHeight: 44,
    marginTop: spacing.standard,
  },
  submit: { marginTop: spacing.gutter },
});
