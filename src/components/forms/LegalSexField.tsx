import { useController } from 'react-hook-form';
import { InputWrapper, Picker } from '#/components/base';
import { formStyles } from './formStyles';

interface LegalSexFieldProps {
  label: string;
  placeholder: string;
}

const OPTIONS = [
  { label: 'Female', value: 'FEMALE' },
  { label: 'Male', value: 'MALE' },
];

/** The picker for `legalSex` of the surrounding `FormProvider`. */
export const LegalSexField = ({ label, placeholder }: LegalSexFieldProps) => {
  const { field, fieldState } = useController<{ legalSex: string }>({ name: 'legalSex' });

  return (
    <InputWrapper label={label} customError={fieldState.error?.message} style={formStyles.inputWrapper}>
      <Picker
        accessibilityLabel={label}
        title={label}
        placeholder={placeholder}
        usePlaceHolder
        options={OPTIONS}
        defaultValue={field.value}
        onChange={({ value }) => field.onChange(value)}
      />
    </InputWrapper>
  );
};
