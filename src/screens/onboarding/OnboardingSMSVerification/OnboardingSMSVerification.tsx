import { useForm, useWatch } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { Icon } from '#/components/base/Icon';
import { FormFrame } from '#/components/forms/FormFrame';
import { FormHeading } from '#/components/forms/FormHeading';
import { FormTextInput } from '#/components/forms/FormTextInput';
import { PHONE_NUMBER } from '#/components/forms/fieldRules';
import { BottomButtons } from '#/components/partial/BottomButtons';
import { spacing } from '#/components/theme';
import { useUserAccount } from '#/core/account/userAccount.host';
import { isPhoneUnverified, patientNameOf } from '#/core/account/verification.host';
import { CodeStep } from './CodeStep';
import { reportPress } from './reportPress';
import { useSmsVerification } from './useSmsVerification';

/** Verifies a mobile number by a texted code, and makes it the account's number for multi-factor sign-in. */
export const OnboardingSMSVerification = () => {
  const { t } = useTranslation('screen-Onboarding-OnboardingSMSVerification');
  const account = useUserAccount().data?.viewer?.user?.account;
  const verification = useSmsVerification(patientNameOf(account), isPhoneUnverified(account));
  const { control, handleSubmit } = useForm({
    values: { phoneNumber: verification.keptNumber ?? account?.phoneNumber?.replace(/\s/g, '') ?? '' },
    // A slow response must not replace the number that the code was sent to.
    resetOptions: { keepDirtyValues: true },
    mode: 'onTouched',
  });
  const phoneNumber = useWatch({ control, name: 'phoneNumber' });

  const submit = handleSubmit(() => {
    reportPress('Continue', 'Phone number');
    return verification.requestCode(phoneNumber);
  });

  if (verification.step === 'code') return <CodeStep phoneNumber={phoneNumber} verification={verification} />;
  return (
    <FormFrame
      bottomBar={
        <BottomButtons
          primary={{
            title: t('continue'),
            onPress: submit,
            isDisabled: !PHONE_NUMBER.test(phoneNumber),
            isLoading: verification.isBusy,
          }}
        />
      }
    >
      <Icon name="smart-phone" size={95} color="brandPrimary" style={styles.icon} />
      <FormHeading title={t('title')} description={t('subtitlePhone')} />
      <FormTextInput
        control={control}
        name="phoneNumber"
        rules={{
          required: t('error.required'),
          pattern: { value: PHONE_NUMBER, message: t('error.phoneInvalid') },
        }}
        label={t('label.phoneNumber')}
        keyboardType="phone-pad"
        autoComplete="tel"
        textContentType="telephoneNumber"
        // The phone's own suggestion is formatted.
        transform={text => text.replace(/[()\s-]/g, '')}
      />
    </FormFrame>
  );
};

const styles = StyleSheet.create({ icon: { alignSelf: 'center', marginBottom: spacing.gutter } });
