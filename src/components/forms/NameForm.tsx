import { zodResolver } from '@hookform/resolvers/zod';
import { FormProvider, useForm, useWatch } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { z } from 'zod/v3';
import { BottomButtons } from '#/components/partial/BottomButtons';
import { useInputs } from '#/core/useInputs';
import { FormFrame } from './FormFrame';
import { FormHeading } from './FormHeading';
import { nameRule } from './fieldRules';
import { NameFields, type NameValues } from './NameFields';
import { ServerError, type SharedFormProps, useFormSubmit } from './useFormSubmit';

interface NameFormProps extends SharedFormProps<NameValues> {
  description?: string;
}

export const NameForm = ({ initialValues, heading, description, ...submission }: NameFormProps) => {
  const { t } = useTranslation('form-NameForm');
  const rules = z.object({
    firstName: nameRule(t('error.firstName.required'), t('error.minLength')),
    lastName: nameRule(t('error.lastName.required'), t('error.minLength')),
  });
  const form = useForm({
    values: initialValues,
    resetOptions: { keepDirtyValues: true },
    mode: 'onTouched',
    resolver: zodResolver(rules),
  });
  const isValid = rules.safeParse(useWatch({ control: form.control })).success;
  const { submit, button, serverError } = useFormSubmit(form, submission);
  const inputs = useInputs(2, submit);

  return (
    <FormFrame bottomBar={<BottomButtons primary={{ ...button, isDisabled: !isValid }} />}>
      <FormHeading title={heading} description={description} />
      <FormProvider {...form}>
        <NameFields textsOf={name => ({ label: t(`label.${name}`) })} inputs={inputs} />
      </FormProvider>
      <ServerError message={serverError} />
    </FormFrame>
  );
};
