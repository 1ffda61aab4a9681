import { type Control, type FieldPath, type FieldValues, useController } from 'react-hook-form';
import type { StyleProp, ViewStyle } from 'react-native';
import { InputWrapper } from '#/components/base';
import type { Option } from '#/components/base/Picker';
import { SystemPicker } from '#/components/partial/SystemPicker';

interface FormPickerProps<Values extends FieldValues> {
  control: Control<Values>;
  name: FieldPath<Values>;
  label: string;
  options: Option<string>[];
  placeholder?: string;
  /** Called after the form value has been updated. */
  onChange?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Options whose label is their value. */
export const plainOptions = (values: readonly string[]) => values.map(value => ({ label: value, value }));

/** A form-bound picker with its label and error text. */
export const FormPicker = <Values extends FieldValues>({
  control,
  name,
  label,
  onChange,
  style,
  ...rest
}: FormPickerProps<Values>) => {
  const { field, fieldState } = useController({ control, name });

  return (
    <InputWrapper label={label} customError={fieldState.error?.message} style={style}>
      <SystemPicker
        {...rest}
        accessibilityLabelPrefix={label}
        value={field.value}
        onChange={({ value }) => {
          field.onChange(value);
          onChange?.();
        }}
      />
    </InputWrapper>
  );
};
