import { zodResolver } from '@hookform/resolvers/zod';
import { useState } from 'react';
import { useForm, useWatch } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { extractAddress } from '../../core/places/extractAddress';
import type { PlaceDetails } from '../../core/places/mapService';
import { StateCode } from '../../core/schema/enumerations';
import { useInputs } from '../../core/useInputs';
import { AddressAutocompleteInput, InputWrapper, Text } from '../base';
import { BottomButtons } from '../partial/BottomButtons';
import { SystemPicker } from '../partial/SystemPicker';
import { spacing, type TextVariant } from '../theme';
import { type AddressValues, addressRules } from './addressRules';
import { FormFrame } from './FormFrame';
import { FormTextInput } from './FormTextInput';
import { formStyles } from './formStyles';

export interface AddressFormHelpers {
  setSubmitting(isSubmitting: boolean): void;
  /** What the server said is shown under the fields. */
  setStatus(status: { serverError?: string }): void;
}

interface AddressFormProps {
  initialValues: AddressValues;
  handleSubmit: (values: AddressValues, helpers: AddressFormHelpers) => unknown;
  heading: string;
  headingVariant?: TextVariant;
  submitText: string;
}

const REQUIRED = ['line1', 'city', 'state', 'postalCode'] as const;
const states = Object.values(StateCode).map(code => ({ label: code, value: code }));

/** Asks for a postal address, most of which one suggestion fills in. */
export const AddressForm = ({
  initialValues,
  handleSubmit,
  heading,
  headingVariant = 'title1',
  submitText,
}: AddressFormProps) => {
  const { t } = useTranslation('form-AddressForm');
  const rules = addressRules(t);
  const { control, setValue, ...form } = useForm({
    // An address that arrives later fills the form, but for what the patient has typed by then.
    values: initialValues,
    resetOptions: { keepDirtyValues: true },
    mode: 'onTouched',
    resolver: zodResolver(rules),
  });
  const values = useWatch({ control });
  const [{ serverError }, setStatus] = useState<{ serverError?: string }>({});
  const [isSubmitting, setSubmitting] = useState(false);

  const broken = rules.safeParse(values).error?.issues.map(({ path }) => path[0]) ?? [];
  const set = (field: keyof AddressValues, value: string) =>
    setValue(field, value, { shouldDirty: true, shouldValidate: true });

  const fill = (details?: PlaceDetails) => {
    if (!details) return;
    const address = extractAddress(details.address_components);
    for (const field of REQUIRED) set(field, address[field]);
  };

  const submit = form.handleSubmit(async address => {
    if (isSubmitting) return;
    setSubmitting(true);
    try {
      await handleSubmit(address, { setSubmitting, setStatus });
    } finally {
      setSubmitting(false);
    }
  });
  const [line2Input, cityInput, postalCodeInput] = useInputs(3, submit);

  return (
    <FormFrame
      edges={[]}
      contentContainerStyle={styles.content}
      bottomBar={
        <BottomButtons
          variant="horizontal"
          primary={{
            title: submitText,
            onPress: submit,
            ignoreLoading: true,
            isLoading: isSubmitting,
            isDisabled: REQUIRED.some(field => broken.includes(field)),
          }}
        />
      }
    >
      <Text variant={headingVariant} color="textNavyBlue" role="heading" style={formStyles.titlePadding}>
        {heading}
      </Text>
      <InputWrapper label={t('label.line1')} style={styles.street}>
        <AddressAutocompleteInput
          onSelect={(_place, details) => fill(details)}
          textInputProps={{
            'aria-label': t('label.line1'),
            value: values.line1,
            onChangeText: text => set('line1', text),
          }}
        />
      </InputWrapper>
      <FormTextInput
        control={control}
        name="line2"
        label={t('label.line2')}
        autoComplete="street-address"
        textContentType="streetAddressLine2"
        style={formStyles.inputWrapper}
        {...line2Input}
      />
      <View style={[styles.row, formStyles.inputWrapper]}>
        <FormTextInput
          control={control}
          name="city"
          label={t('label.city')}
          textContentType="addressCity"
          style={styles.city}
          {...cityInput}
        />
        <InputWrapper
          label={t('label.state')}
          customError={form.formState.errors.state?.message}
          style={styles.state}
        >
          <SystemPicker
            accessibilityLabelPrefix={t('label.state')}
            options={states}
            value={values.state}
            onChange={({ value }) => value !== values.state && set('state', value)}
          />
        </InputWrapper>
        <FormTextInput
          control={control}
          name="postalCode"
          label={t('label.postalCode')}
          autoCapitalize="none"
          keyboardType="numeric"
          autoComplete="postal-code"
          textContentType="postalCode"
          style={styles.postalCode}
          {...postalCodeInput}
        />
      </View>
      {serverError && (
        <Text variant="body2" color="statusNegative" role="alert" style={formStyles.inputWrapper}>
          {serverError}
        </Text>
      )}
    </FormFrame>
  );
};

const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingHorizontal: spacing.gutter, paddingBottom: spacing.gutter },
  // The suggestions lie over the fields below.
  street: { zIndex: 1 },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  city: { flex: 1 },
  state: { flex: 0.9, marginHorizontal: spacing.condensed },
  postalCode: { flex: 0.9 },
});
