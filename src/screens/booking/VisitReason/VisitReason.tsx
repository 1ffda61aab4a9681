import { useController, useForm } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { InputWrapper, Text, TextInput } from '#/components/base';
import { FormFrame } from '#/components/forms/FormFrame';
import { formStyles } from '#/components/forms/formStyles';
import { BottomButtons } from '#/components/partial';
import { AnalyticsSource, AnalyticsUserFlow } from '#/core/analytics/interactionEvents';
import { pressReporter } from '#/core/analytics/pressReporter';
import { jump } from '#/core/routing';
import { useAppointmentBooking } from '#/hooks';

const MAX_LENGTH = 230;

const reportPress = pressReporter(AnalyticsUserFlow.SCHEDULE_VISIT, AnalyticsSource.VISIT_REASON);

/** Asks for the reason for the visit, if the questionnaire gave none. */
export const VisitReason = () => {
  const { t } = useTranslation('screen-BookAppointment-VisitReason');
  const { visitReason, setVisitReason } = useAppointmentBooking();
  const { control, formState, handleSubmit } = useForm({ values: { visitReason }, mode: 'all' });
  const { field, fieldState } = useController({
    control,
    name: 'visitReason',
    rules: {
      required: t('error.visitReason.required'),
      maxLength: { value: MAX_LENGTH, message: t('error.visitReason.tooLong', { max: MAX_LENGTH }) },
    },
  });
  const { length } = field.value;
  const error = fieldState.isTouched ? fieldState.error?.message : undefined;

  const submit = handleSubmit(values => {
    reportPress('Continue');
    setVisitReason(values.visitReason);
    jump('ConfirmDetails');
  });

  const counter = (
    <Text variant="body2" color={length > MAX_LENGTH ? 'statusNegative' : 'textSecondary'}>
      {t('accessoryText', { current: length, max: MAX_LENGTH })}
    </Text>
  );

  return (
    <FormFrame
      bottomBar={
        <BottomButtons
          primary={{
            title: t('continue'),
            isDisabled: length === 0 || fieldState.invalid,
            isLoading: formState.isSubmitting,
            onPress: submit,
          }}
        />
      }
    >
      <Text variant="title1" role="heading" style={formStyles.titlePadding}>
        {t('title')}
      </Text>
      <InputWrapper label={t('label.visitReason')} accessoryText={counter} customError={error}>
        <TextInput
          multiline
          aria-label={t('label.visitReason')}
          value={field.value}
          onChangeText={field.onChange}
          onBlur={field.onBlur}
          hasError={Boolean(error)}
          inputStyle={styles.input}
        />
      </InputWrapper>
    </FormFrame>
  );
};

const styles = StyleSheet.create({ input: { minHeight: 100 } });
