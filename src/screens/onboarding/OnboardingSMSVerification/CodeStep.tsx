import { useNavigation } from '@react-navigation/native';
import { useForm, useWatch } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { FormFrame } from '#/components/forms/FormFrame';
import { FormHeading } from '#/components/forms/FormHeading';
import { FormTextInput } from '#/components/forms/FormTextInput';
import { BottomButtonsList } from '#/components/partial/BottomButtonsList';
import { reportPress } from './reportPress';
import type { SmsVerification } from './useSmsVerification';

const CODE = /^\d{6}$/;

interface CodeStepProps {
  phoneNumber: string;
  verification: SmsVerification;
}

export const CodeStep = ({ phoneNumber, verification }: CodeStepProps) => {
  const { t } = useTranslation('screen-Onboarding-OnboardingSMSVerification');
  const navigation = useNavigation();
  const { control, formState, handleSubmit, setError, clearErrors } = useForm({
    defaultValues: { code: '' },
    mode: 'onTouched',
  });
  const code = useWatch({ control, name: 'code' });
  const { isBusy } = verification;

  const submit = handleSubmit(() => {
    reportPress('Continue', 'Verification code');
    return verification.checkCode(phoneNumber, code, {
      onInvalid: () => setError('code', { message: t('error.codeInvalid') }),
      goOn: () => navigation.navigate('OnboardingEmailVerification'),
    });
  });

  const resend = () => {
    reportPress('Resend code');
    // The new code may be the very one that had expired.
    clearErrors();
    void verification.requestCode(phoneNumber);
  };

  const editPhoneNumber = () => {
    reportPress('Edit phone number');
    verification.returnToPhone();
  };

  return (
    <FormFrame
      bottomBar={
        <BottomButtonsList
          variant="vertical"
          buttons={[
            {
              title: t('continue'),
              onPress: submit,
              isDisabled: !CODE.test(code) || Boolean(formState.errors.code),
              isLoading: isBusy,
              ignoreLoading: true,
            },
            { title: t('resendCode'), variant: 'secondary', onPress: resend, isLoading: isBusy },
            { title: t('changePhoneNumber'), variant: 'secondary', onPress: editPhoneNumber },
          ]}
        />
      }
    >
      <FormHeading title={t('title')} description={t('subtitleCode')} />
      <FormTextInput
        control={control}
        name="code"
        rules={{ required: t('error.required'), pattern: { value: CODE, message: t('error.codeInvalid') } }}
        label={t('label.code')}
        keyboardType="number-pad"
        autoComplete="one-time-code"
        textContentType="oneTimeCode"
      />
    </FormFrame>
  );
};
