/*
 * Renders the vitals form and validates it with the rules from `vitalsRules`. `vitalError` is used
 * twice: as each field's validator, which shows the message, and over all watched values, which
 * disables the continue button. Submitting passes the typed strings to `handleSubmit` once
 * validation succeeds, while skipping bypasses validation.
 */
import { useForm, useWatch } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/base';
import { FormFrame } from '#/components/forms/FormFrame';
import { FormTextInput } from '#/components/forms/FormTextInput';
import { BottomButtons } from '#/components/partial/BottomButtons';
import { spacing } from '#/components/theme';
import { useInputs } from '#/core/useInputs';
import { StepTitle, skipButton } from '#/screens/telehealth/steps/StepParts';
import { isMinor, VITAL_NAMES, type VitalName, type VitalsValues, vitalError } from './vitalsRules';

interface VitalsFormProps {
  consumerAge: number;
  initialValues: VitalsValues;
  handleSubmit: (values: VitalsValues) => unknown;
  handleSkip: () => void;
}

export const VitalsForm = ({ consumerAge, initialValues, handleSubmit, handleSkip }: VitalsFormProps) => {
  const { t } = useTranslation('form-VitalsForm');
  // With `onTouched`, a field is first validated when it loses focus and then on each change, so a
  // message doesn't appear during the first typing.
  const { control, formState, ...form } = useForm({ defaultValues: initialValues, mode: 'onTouched' });
  // Watching all the values renders the form again on each change, which keeps the continue button
  // in step even before a message shows.
  const values = useWatch({ control }) as VitalsValues;
  const submit = form.handleSubmit(valid => handleSubmit(valid));
  // One entry for each vital, in the order of `VITAL_NAMES`. `field` looks its entry up by that
  // index, so the inputs below should be laid out in the same order.
  const inputs = useInputs(VITAL_NAMES.length, submit);

  // Changing systolic also validates diastolic again through `deps`. With 120 over 80 both pass;
  // lowering systolic to 70 must bring up the error on diastolic, as 80 isn't below 70.
  const field = (name: VitalName) => ({
    ...inputs[VITAL_NAMES.indexOf(name)],
    control,
    name,
    placeholder: t(`placeholder.${name}`),
    rules: {
      // Gets all the typed values, since diastolic is judged against systolic. An undefined result
      // means valid; a string is shown as the message.
      validate: (_: string, typed: VitalsValues) => {
        const error = vitalError(name, typed, consumerAge);
        return error && t(error);
      },
      ...(name === 'systolic' && { deps: 'diastolic' as const }),
    },
  });

  // Uses the same age limit as the validation: at 18 the mark shows, at 19 this is false and
  // renders nothing.
  const requiredMark = isMinor(consumerAge) && (
    <Text variant="body2" color="brandSecondary">
      {t('label.required')}
    </Text>
  );

  return (
    <FormFrame
      bottomBar={
        <BottomButtons
          variant="vertical"
          primary={{
            title: t('continue'),
            isDisabled: VITAL_NAMES.some(name => vitalError(name, values, consumerAge)),
            isLoading: formState.isSubmitting,
            onPress: submit,
          }}
          secondary={skipButton(t('skip'), handleSkip)}
        />
      }
    >
      <StepTitle title={t('title')} />
      <View style={styles.fields}>
        <FormTextInput
          {...field('weight')}
          label={t('label.weight')}
          labelMark={requiredMark}
          keyboardType="decimal-pad"
        />
        <View style={styles.row}>
          <FormTextInput
            {...field('heightMajor')}
            label={t('label.height')}
            labelMark={requiredMark}
            keyboardType="number-pad"
            style={styles.half}
          />
          <FormTextInput
            {...field('heightMinor')}
            label=" "
            aria-label={undefined}
            keyboardType="number-pad"
            style={styles.half}
          />
        </View>
        <FormTextInput {...field('temperature')} label={t('label.temperature')} keyboardType="decimal-pad" />
        <FormTextInput {...field('systolic')} label={t('label.bloodPressure')} keyboardType="number-pad" />
        <FormTextInput {...field('diastolic')} label="" aria-label={undefined} keyboardType="number-pad" />
      </View>
    </FormFrame>
  );
};

const styles = StyleSheet.create({
  fields: { gap: spacing.standard },
  row: { flexDirection: 'row', gap: spacing.standard },
  half: { flex: 1 },
});
