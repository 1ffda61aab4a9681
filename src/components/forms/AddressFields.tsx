import { useController, useFormContext } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { AddressAutocompleteInput, InputWrapper } from '#/components/base';
import { spacing } from '#/components/theme';
import { extractAddress } from '#/core/places/extractAddress';
import type { PlaceDetails } from '#/core/places/mapService';
import { StateCode } from '#/core/schema/enumerations';
import type { useInputs } from '#/core/useInputs';
import { type AddressValues, type ChosenPlace, REQUIRED_ADDRESS_FIELDS } from './addressRules';
import { FormPicker, plainOptions } from './FormPicker';
import { APARTMENT_AUTOFILL, FormTextInput } from './FormTextInput';
import { formStyles } from './formStyles';
import { useBlurAfterPress } from './useBlurAfterPress';

interface AddressFieldsProps {
  /** Called with a chosen suggestion's address and position, as it fills the fields. */
  onPlace?: (place: ChosenPlace) => void;
  hidesStreetError?: boolean;
  /** Props from `useInputs`, so that the return key moves through apartment, city and zip code. */
  inputs?: ReturnType<typeof useInputs>;
}

const states = plainOptions(Object.values(StateCode));

/** The fields of a postal address, inside a `FormProvider` whose form holds `AddressValues`. */
export const AddressFields = ({ onPlace, hidesStreetError, inputs = [] }: AddressFieldsProps) => {
  const { t } = useTranslation('form-AddressForm');
  const { control, setValue } = useFormContext<AddressValues>();
  const street = useController({ control, name: 'line1' });
  const blurStreet = useBlurAfterPress(street.field.onBlur);
  const streetError = hidesStreetError ? undefined : street.fieldState.error?.message;
  const [line2Input, cityInput, postalCodeInput] = inputs;

  const handleAddressAutocompleteSelect = (_suggestion: unknown, details?: PlaceDetails) => {
    if (!details) {
      // The new street must not be sent with the last one's city while its own loads, or if that fails.
      for (const field of ['city', 'state', 'postalCode'] as const)
        setValue(field, '', { shouldDirty: true });
      return;
    }
    const place = extractAddress(details.address_components, details.geometry);
    onPlace?.(place);
    for (const field of REQUIRED_ADDRESS_FIELDS)
      setValue(field, place[field], { shouldDirty: true, shouldTouch: true, shouldValidate: true });
  };

  return (
    <>
      <InputWrapper
        label={t('label.line1')}
        customError={streetError}
        style={[styles.street, formStyles.inputWrapper]}
      >
        <AddressAutocompleteInput
          onSelect={handleAddressAutocompleteSelect}
          textInputProps={{
            'aria-label': t('label.line1'),
            textContentType: 'streetAddressLine1',
            hasError: Boolean(streetError),
            showErrorIcon: false,
            value: street.field.value,
            onChangeText: street.field.onChange,
            onBlur: blurStreet,
          }}
        />
      </InputWrapper>
      <FormTextInput
        control={control}
        name="line2"
        label={t('label.line2')}
        autoComplete={APARTMENT_AUTOFILL}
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
        <View style={styles.stateAndZip}>
          <FormPicker
            control={control}
            name="state"
            label={t('label.state')}
            options={states}
            style={styles.half}
          />
          <FormTextInput
            control={control}
            name="postalCode"
            label={t('label.postalCode')}
            autoCapitalize="none"
            keyboardType="numeric"
            autoComplete="postal-code"
            textContentType="postalCode"
            style={styles.half}
            {...postalCodeInput}
          />
        </View>
      </View>
    </>
  );
};

const styles = StyleSheet.create({
  // The suggestions overlay the fields below.
  street: { zIndex: 1 },
  // On the narrowest phones the city gets a row of its own: beside the others it would show six letters.
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: spacing.condensed, rowGap: spacing.standard },
  city: { flexGrow: 1, flexBasis: 110 },
  stateAndZip: { flexGrow: 1, flexBasis: 176, flexDirection: 'row', gap: spacing.condensed },
  half: { flex: 1 },
});
