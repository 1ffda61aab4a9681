import { AmwellModule } from '@wren/device';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ClearButton } from '#/components/base/ClearButton';
import { InputWrapper } from '#/components/base/InputWrapper';
import { MaskedTextInput } from '#/components/base/MaskedTextInput';
import { ScreenSpinner } from '#/components/base/ScreenSpinner';
import { FormFrame } from '#/components/forms/FormFrame';
import { BottomButtons } from '#/components/partial/BottomButtons';
import { AnalyticEventName } from '#/core/analytics/productEvents';
import { StepTitle } from '#/screens/telehealth/steps/StepParts';
import { useNextStep } from '#/screens/telehealth/steps/useNextStep';
import { useViewEvent } from '#/screens/telehealth/steps/useViewEvent';
import { useKnownPhone, withoutSeparators } from './useKnownPhone';

const errorOf = (phone: string) => {
  if (!phone) return 'error.phoneRequired';
  if (!/^(\+1)?\d{10}$/.test(withoutSeparators(phone))) return 'error.phoneInvalid';
};

export const TelehealthCallbackNumber = () => {
  const { t } = useTranslation('screen-Telehealth-PreVisit-TelehealthCallbackNumber');
  const { kept, saveAndGoOn } = useNextStep<string>('TelehealthInviteGuests', t('toast.error'));
  const { knownPhone, isLoading } = useKnownPhone();
  const [typed, setTyped] = useState<string>();
  const [isTouched, setIsTouched] = useState(false);
  const phoneNumber = typed ?? kept ?? knownPhone;
  const error = errorOf(phoneNumber);
  useViewEvent(AnalyticEventName.AmwellViewCallbackPhoneNumber);

  if (isLoading) return <ScreenSpinner />;
  return (
    <FormFrame
      bottomBar={
        <BottomButtons
          variant="vertical"
          primary={{
            title: t('continue'),
            isDisabled: Boolean(error),
            onPress: () =>
              saveAndGoOn(() => AmwellModule.updateCallbackNumber(phoneNumber), { input: phoneNumber }),
          }}
        />
      }
    >
      <StepTitle title={t('title')} subtitle={t('subtitle')} />
      <InputWrapper label={t('label.phoneNumber')} customError={isTouched && error ? t(error) : undefined}>
        <MaskedTextInput
          type="custom"
          options={{ mask: '+1 999-999-9999' }}
          aria-label={t('label.phoneNumber')}
          placeholder={t('placeholder.phoneNumber')}
          autoComplete="tel"
          keyboardType="phone-pad"
          textContentType="telephoneNumber"
          value={phoneNumber}
          onChangeText={setTyped}
          onBlur={() => setIsTouched(true)}
          hasError={isTouched && Boolean(error)}
          showErrorIcon={false}
          after={
            phoneNumber !== '' && (
              <ClearButton label={t('accessibility.removePhoneNumber')} onPress={() => setTyped('')} />
            )
          }
        />
      </InputWrapper>
    </FormFrame>
  );
};
