import { useController, useForm } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { InputWrapper, RadioButton, RadioGroup } from '#/components/base';
import { BottomButtons } from '#/components/partial/BottomButtons';
import { spacing } from '#/components/theme';
import { AdministrativeGender } from '#/core/schema/enumerations';
import { FormFrame } from './FormFrame';
import { FormHeading } from './FormHeading';
import { formStyles } from './formStyles';
import { ServerError, type SharedFormProps, useFormSubmit } from './useFormSubmit';

interface SexFormProps extends SharedFormProps<{ sex: string }> {
  description?: string;
}

const { FEMALE, MALE, UNKNOWN } = AdministrativeGender;

export const SexForm = ({ initialValues, heading, description, ...submission }: SexFormProps) => {
  const { t } = useTranslation('form-SexForm');
  const form = useForm({ values: initialValues, resetOptions: { keepDirtyValues: true }, mode: 'onChange' });
  const { field, fieldState } = useController({
    control: form.control,
    name: 'sex',
    rules: { required: t('error.sex.required') },
  });
  const { button, serverError } = useFormSubmit(form, submission);
  const isDisabled = !field.value || field.value === UNKNOWN;

  return (
    <FormFrame bottomBar={<BottomButtons primary={{ ...button, isDisabled }} />}>
      <FormHeading title={heading} description={description} />
      <InputWrapper customError={fieldState.error?.message} style={formStyles.inputWrapper}>
        <RadioGroup<string>
          component={RadioButton}
          options={[
            { label: t('label.female'), value: FEMALE },
            { label: t('label.male'), value: MALE },
          ]}
          value={field.value}
          onValueChange={(sex = '') => field.onChange(sex)}
          containerStyle={styles.options}
        />
      </InputWrapper>
      <ServerError message={serverError} />
    </FormFrame>
  );
};

const styles = StyleSheet.create({ options: { gap: spacing.standard } });
