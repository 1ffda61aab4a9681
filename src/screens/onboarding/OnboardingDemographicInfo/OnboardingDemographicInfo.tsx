import { zodResolver } from '@hookform/resolvers/zod';
import { useState } from 'react';
import { FormProvider, useForm } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { z } from 'zod/v3';
import { AddressFields } from '#/components/forms/AddressFields';
import { addressRules, type ChosenPlace } from '#/components/forms/addressRules';
import { FormFrame } from '#/components/forms/FormFrame';
import { FormHeading } from '#/components/forms/FormHeading';
import { requiredText } from '#/components/forms/fieldRules';
import { LegalSexField } from '#/components/forms/LegalSexField';
import { NameFields } from '#/components/forms/NameFields';
import { BottomButtons } from '#/components/partial/BottomButtons';
import { useUserAccount } from '#/core/account/userAccount.host';
import { jump } from '#/core/routing';
import { actions } from '#/core/store/address';
import { useThunkDispatch } from '#/core/store/useThunkDispatch';
import { homeAddressOf, uneditedPlace } from '#/screens/onboarding/homeAddress';

/** Asks for the patient's details again. Only the address is kept, as the care-search address. */
export const OnboardingDemographicInfo = () => {
  const { t } = useTranslation('screen-Onboarding-OnboardingDemographicInfo');
  const { t: tAddress } = useTranslation('form-AddressForm');
  const dispatch = useThunkDispatch();
  const account = useUserAccount().data?.viewer?.user?.account;
  const [place, setPlace] = useState<ChosenPlace>();

  const rules = addressRules(tAddress).extend({
    firstName: z.string(),
    lastName: z.string(),
    legalSex: requiredText(t('error.legalSex.required')),
  });
  const form = useForm({
    values: {
      firstName: account?.firstName ?? '',
      lastName: account?.lastName ?? '',
      legalSex: account?.gender?.toUpperCase() ?? '',
      line1: account?.line1 ?? '',
      line2: account?.line2 ?? '',
      city: account?.city ?? '',
      state: account?.state ?? '',
      postalCode: account?.postalCode ?? '',
    },
    mode: 'onTouched',
    resolver: zodResolver(rules),
  });

  const submit = form.handleSubmit(values => {
    dispatch(actions.setAddress(uneditedPlace(place, values) ?? homeAddressOf(values)));
    jump('Dashboard');
  });

  return (
    <FormFrame
      bottomBar={<BottomButtons variant="vertical" primary={{ title: t('continue'), onPress: submit }} />}
    >
      <FormHeading title={t('title')} description={t('subtitle')} />
      <FormProvider {...form}>
        <NameFields textsOf={name => ({ label: t(`label.${name}`) })} />
        <LegalSexField label={t('label.legalSex')} placeholder={t('placeholder.legalSex')} />
        <AddressFields onPlace={setPlace} />
      </FormProvider>
    </FormFrame>
  );
};
