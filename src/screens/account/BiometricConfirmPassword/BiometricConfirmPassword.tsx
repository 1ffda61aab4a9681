import { useNavigation } from '@react-navigation/native';
import { useWrite } from '@wren/mobile-ui';
import { useForm, useWatch } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { FormFrame } from '#/components/forms/FormFrame';
import { FormHeading } from '#/components/forms/FormHeading';
import { PasswordField } from '#/components/forms/PasswordField';
import { BottomButtons } from '#/components/partial/BottomButtons';
import { AnalyticsSource, AnalyticsUserFlow } from '#/core/analytics/interactionEvents';
import { pressReporter } from '#/core/analytics/pressReporter';
import { snoozeReminder, useBiometricUnlock } from '#/core/lock';
import { TokenRefusedError } from '#/core/session/tokenRequests';
import { actions, selectors } from '#/core/store/auth';
import { useThunkDispatch } from '#/core/store/useThunkDispatch';
import { errorToast, useToasts } from '#/core/toasts';

const reportPress = pressReporter(AnalyticsUserFlow.MY_ACCOUNT, AnalyticsSource.BIOMETRIC_CONFIRM_PASSWORD);

/** Turns biometric unlock on after the patient confirms the password that it will sign in with. */
export const BiometricConfirmPassword = () => {
  const { t } = useTranslation('screen-BiometricConfirmPassword');
  const navigation = useNavigation();
  const dispatch = useThunkDispatch();
  const email = useSelector(selectors.emailSelector);
  const { handleROPC, enableBiometricUnlock, disableBiometricUnlock, setShouldShowBiometricSetupAlert } =
    useBiometricUnlock();
  const { showToast } = useToasts();
  const { write, isWriting } = useWrite();
  const { control, handleSubmit, setError } = useForm({ defaultValues: { password: '' } });
  const { password } = useWatch({ control });

  const enable = async (password: string) => {
    await dispatch(actions.signInWith(() => handleROPC(email, password, true)));
    await enableBiometricUnlock();
    await snoozeReminder();
    setShouldShowBiometricSetupAlert(false);
  };

  const onFailure = (error: unknown, hasLeft: boolean) => {
    reportPress('Confirm password', 'error');
    const isRefused = error instanceof TokenRefusedError;
    if (hasLeft) showToast(errorToast(t('error.notEnabled')));
    else setError('password', { message: t(isRefused ? 'error.invalid' : 'error.noAnswer') });
    return disableBiometricUnlock();
  };

  const confirm = handleSubmit(values =>
    write(() => enable(values.password), {
      onDone: () => reportPress('Confirm password', 'success'),
      onFailure,
      goOn: navigation.goBack,
    }),
  );

  return (
    <FormFrame
      bottomBar={
        <BottomButtons
          primary={{
            title: t('button.confirmPassword'),
            isDisabled: !password,
            isLoading: isWriting,
            onPress: confirm,
          }}
        />
      }
    >
      <FormHeading title={t('title')} description={t('description')} />
      <PasswordField
        control={control}
        name="password"
        rules={{ required: true }}
        label={t('label.password')}
        placeholder={t('placeholder.password')}
        showIcon="eye-off"
        showErrorIcon
        returnKeyType="done"
        onSubmitEditing={confirm}
      />
    </FormFrame>
  );
};
