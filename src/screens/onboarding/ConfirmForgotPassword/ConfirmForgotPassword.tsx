import { alerts } from '@wren/device';
import { isUnclear, useWrite } from '@wren/mobile-ui';
import { useForm, useWatch } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { Text } from '#/components/base';
import { FormFrame } from '#/components/forms/FormFrame';
import { FormHeading } from '#/components/forms/FormHeading';
import { formStyles } from '#/components/forms/formStyles';
import { PasswordComponent } from '#/components/forms/PasswordComponent';
import { PasswordField } from '#/components/forms/PasswordField';
import { BottomButtons } from '#/components/partial/BottomButtons';
import { AnalyticsSource, AnalyticsUserFlow } from '#/core/analytics/interactionEvents';
import { pressReporter } from '#/core/analytics/pressReporter';
import { useHideDialogs } from '#/core/dialogs/useHideDialogs';
import { useBiometricUnlock } from '#/core/lock';
import { resetReminder } from '#/core/lock/setUpReminder';
import { changePassword } from '#/core/passwords/changePassword';
import { passwordStrengthValidation, passwordValidation } from '#/core/passwords/passwordRules';
import { jump, useRouteParams } from '#/core/routing';
import { selectors } from '#/core/store/auth';
import { errorToast, useToasts } from '#/core/toasts';

const reportPress = pressReporter(AnalyticsUserFlow.MY_ACCOUNT, AnalyticsSource.FORGOT_PASSWORD);

const RULES_BEFORE_CONFIRMATION = 4;

/** Sets a new password, for a guest with a reset link or for the signed-in patient. */
export const ConfirmForgotPassword = () => {
  const { t } = useTranslation('screen-ConfirmForgotPassword');
  const { token } = useRouteParams<'ConfirmForgotPassword'>();
  const email = useSelector(selectors.emailSelector);
  const { showToast } = useToasts();
  const { write } = useWrite('password');
  const { isEnrolled, biometricUnlockEnabled, setShouldShowBiometricSetupAlert } = useBiometricUnlock();
  const { control, handleSubmit } = useForm({
    defaultValues: { password: '', confirmPassword: '' },
    mode: 'onTouched',
  });
  const [password, confirmPassword] = useWatch({ control, name: ['password', 'confirmPassword'] });
  useHideDialogs();

  const validations = passwordValidation(password);
  const isConfirmed = confirmPassword === password;

  const offerBiometricsAgain = async () => {
    await resetReminder().catch(() => {});
    setShouldShowBiometricSetupAlert(true);
  };

  const onDone = () => {
    if (isEnrolled && !biometricUnlockEnabled) void offerBiometricsAgain();
    showToast({ content: <Text color="textNavyBlue">{t('passwordUpdateMessage')}</Text>, icon: 'check' });
  };

  const onFailure = (error: unknown, hasLeft: boolean) => {
    if (isUnclear(error)) alerts.show(t('unclear.title'), t('unclear.message'));
    else if (hasLeft) showToast(errorToast(t('notChanged')));
    else alerts.show(t('alert.title'), t('alert.description'));
  };

  const submit = handleSubmit(() => {
    reportPress('Save changes');
    return write(() => changePassword(password, { resetToken: token, email }), {
      onDone,
      onFailure,
      goOn: () => jump('BottomTabs'),
    });
  });

  return (
    <FormFrame
      bottomBar={
        <BottomButtons
          primary={{
            title: t('button.resetPassword'),
            onPress: submit,
            isDisabled: !passwordStrengthValidation(validations) || !isConfirmed,
          }}
        />
      }
    >
      <FormHeading title={t('title')} description={t('description')} />
      <PasswordComponent
        control={control}
        name="password"
        confirmation="confirmPassword"
        label={t('label.password')}
        placeholder={t('placeholder.password')}
        validations={validations}
        hasError={validations.includes(false) || (confirmPassword !== '' && !isConfirmed)}
      />
      <PasswordField
        control={control}
        name="confirmPassword"
        rules={{
          required: true,
          validate: (text, values) => text === values.password || t('error.confirmPassword'),
        }}
        label={t('label.confirmPassword')}
        placeholder={t('placeholder.confirmPassword')}
        isNew
        showIcon="eye-off"
        readOnly={validations.filter(Boolean).length < RULES_BEFORE_CONFIRMATION}
        style={formStyles.inputWrapper}
      />
    </FormFrame>
  );
};
