/*
 * Lays out the sign-up inputs in order and binds them to the form provided by the parent screen.
 * It holds no values itself: each input writes to the shared form, and a picked address suggestion
 * goes up through `onPlace`. The password is also watched here, because its checklist changes
 * while the patient types.
 */
import { useFormContext, useWatch } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { AddressFields } from '#/components/forms/AddressFields';
import type { AddressValues, ChosenPlace } from '#/components/forms/addressRules';
import { EMAIL_INPUT, FormTextInput } from '#/components/forms/FormTextInput';
import { formStyles } from '#/components/forms/formStyles';
import { LegalSexField } from '#/components/forms/LegalSexField';
import { NameFields } from '#/components/forms/NameFields';
import { PasswordComponent } from '#/components/forms/PasswordComponent';
import { PasswordField } from '#/components/forms/PasswordField';
import { passwordValidation } from '#/core/passwords/passwordRules';
import type { SignUpValues } from './signUpRules';

/**
 * Address keys are excluded because AddressFields renders them, so `textsOf` can't be asked for
 * their texts here.
 */
type PersonalField = Exclude<keyof SignUpValues, keyof AddressValues>;

export const SignUpFields = ({ onPlace }: { onPlace: (place: ChosenPlace) => void }) => {
  const { t } = useTranslation('screen-Onboarding-OnboardingSignUp');
  const { control } = useFormContext<SignUpValues>();
  const validations = passwordValidation(useWatch({ control, name: 'password' }));

  // The translation keys follow the field's name: `dob` reads `label.dob` and `placeholder.dob`. A
  // new personal field needs both keys.
  const textsOf = (name: PersonalField) => ({
    label: t(`label.${name}`),
    placeholder: t(`placeholder.${name}`),
  });
  // Bundles what a bound input needs, ready to be spread. NameFields and LegalSexField take only
  // the texts.
  const field = (name: PersonalField) => ({
    control,
    name,
    style: formStyles.inputWrapper,
    ...textsOf(name),
  });

  // One failed password rule is enough for `hasError`, since it looks for a single `false` among
  // the validations.
  return (
    <>
      <NameFields textsOf={textsOf} />
      <FormTextInput
        {...field('dob')}
        mask={{ type: 'datetime', options: { format: 'MM/DD/YYYY' } }}
        autoComplete="off"
      />
      <FormTextInput
        {...field('linkedPhoneNumber')}
        mask={{ type: 'custom', options: { mask: '+1 999-999-9999' } }}
        keyboardType="phone-pad"
        autoComplete="tel"
        textContentType="telephoneNumber"
      />
      <LegalSexField {...textsOf('legalSex')} />
      <AddressFields onPlace={onPlace} />
      <FormTextInput {...field('email')} {...EMAIL_INPUT} />
      <PasswordComponent
        {...field('password')}
        confirmation="confirmPassword"
        validations={validations}
        hasError={validations.includes(false)}
      />
      <PasswordField {...field('confirmPassword')} isNew showIcon="eye" />
    </>
  );
};
