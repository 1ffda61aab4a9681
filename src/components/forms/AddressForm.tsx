import { zodResolver } from '@hookform/resolvers/zod';
import { FormProvider, useForm, useWatch } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { Text } from '#/components/base';
import { BottomButtons } from '#/components/partial/BottomButtons';
import { spacing, type TextVariant } from '#/components/theme';
import { useInputs } from '#/core/useInputs';
import { AddressFields } from './AddressFields';
import { type AddressValues, addressRules, REQUIRED_ADDRESS_FIELDS } from './addressRules';
import { FormFrame } from './FormFrame';
import { invalidFields } from './fieldRules';
import { formStyles } from './formStyles';
import { ServerError, type SharedFormProps, useFormSubmit } from './useFormSubmit';

interface AddressFormProps extends SharedFormProps<AddressValues> {
  headingVariant?: TextVariant;
}

/** A postal address form with autocomplete. */
export const AddressForm = ({
  initialValues,
  heading,
  headingVariant = 'title1',
  ...submission
}: AddressFormProps) => {
  const { t } = useTranslation('form-AddressForm');
  const rules = addressRules(t);
  const form = useForm({
    // An address that loads later fills only the fields that the patient hasn't edited.
    values: initialValues,
    resetOptions: { keepDirtyValues: true },
    mode: 'onTouched',
    resolver: zodResolver(rules),
  });
  const invalid = invalidFields(rules, useWatch({ control: form.control }));
  const isDisabled = REQUIRED_ADDRESS_FIELDS.some(field => invalid.includes(field));
  const { submit, button, serverError } = useFormSubmit(form, submission);
  const inputs = useInputs(3, submit);

  return (
    <FormFrame
      edges={[]}
      contentContainerStyle={styles.content}
      bottomBar={<BottomButtons primary={{ ...button, isDisabled }} />}
    >
      <Text variant={headingVariant} color="textNavyBlue" role="heading" style={formStyles.heading}>
        {heading}
      </Text>
      <FormProvider {...form}>
        <AddressFields hidesStreetError inputs={inputs} />
      </FormProvider>
      <ServerError message={serverError} />
    </FormFrame>
  );
};

const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingHorizontal: spacing.gutter, paddingBottom: spacing.gutter },
});
