import { type FieldErrors, useForm } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { Flex } from '#/components/base/Flex';
import { RadioButton } from '#/components/base/RadioButton';
import { RadioGroup } from '#/components/base/RadioGroup';
import { ScreenSpinner } from '#/components/base/ScreenSpinner';
import { Text } from '#/components/base/Text';
import { FormFrame } from '#/components/forms/FormFrame';
import { FormPicker } from '#/components/forms/FormPicker';
import { FormTextInput } from '#/components/forms/FormTextInput';
import { BottomButtons } from '#/components/partial/BottomButtons';
import { spacing } from '#/components/theme';
import { AnalyticEventName } from '#/core/analytics/productEvents';
import { isAndroid } from '#/core/platform';
import { recordTelehealthEvent } from '#/core/telehealth/recordTelehealthEvent';
import { useInputs } from '#/core/useInputs';
import { StepTitle } from '#/screens/telehealth/steps/StepParts';
import { useNextStep } from '#/screens/telehealth/steps/useNextStep';
import { OutageNotice } from '#/screens/telehealth/TelehealthInsurance/OutageNotice';
import { removeInsurance } from '#/screens/telehealth/TelehealthInsurance/removeInsurance';
import {
  hasImpossibleBirthDate,
  type InsuranceChoices,
  type InsuranceValues,
  missingFields,
  prefill,
  SELF,
} from './insuranceRules';
import { OtherSubscriberFields } from './OtherSubscriberFields';

interface InsuranceFormProps extends InsuranceChoices {
  /** What the patient entered before, if it couldn't be saved. */
  kept?: InsuranceValues;
  /** Shows a spinner instead of the form; the values are kept. */
  loading: boolean;
  /** Reads the choices anew. */
  onReload: () => void;
  handleSubmit: (values: InsuranceValues) => Promise<void>;
}

const ID_INPUT = { autoCapitalize: 'none', autoCorrect: false } as const;

export const InsuranceForm = ({ kept, loading, onReload, handleSubmit, ...choices }: InsuranceFormProps) => {
  const { t } = useTranslation('form-InsuranceForm');
  const { saveAndGoOn } = useNextStep('TelehealthVisitCost', t('toast.error'));
  const {
    control,
    formState: { errors, isSubmitting },
    ...form
  } = useForm<InsuranceValues>({
    defaultValues: kept ?? prefill(choices, { preselects: isAndroid }),
    mode: 'onTouched',
    resolver: values => {
      const found: FieldErrors<InsuranceValues> = {};
      for (const field of missingFields(values, choices))
        found[field] = { type: 'required', message: t('error.required') };
      if (hasImpossibleBirthDate(values)) found.day = { type: 'validate', message: t('error.invalidDate') };
      return Object.keys(found).length ? { values: {}, errors: found } : { values, errors: {} };
    },
  });
  const values = form.watch();
  const submit = form.handleSubmit(valid => handleSubmit(valid));
  const [idInput, suffixInput, ...otherInputs] = useInputs(6, submit);

  // A selection can make another field valid: a plan without a suffix, or a month that has the day.
  const recheckErrors = () => void form.trigger(Object.keys(errors) as (keyof InsuranceValues)[]);

  const chooseSubscriber = (answer?: 'YES' | 'NO') => {
    if (!answer) return;
    form.setValue('relationship', answer === 'YES' ? SELF : (choices.relationships[0]?.displayName ?? ''));
    form.setValue('isPrimarySubscriber', answer);
  };

  const onContinue = () => {
    recordTelehealthEvent(AnalyticEventName.AmwellViewInsuranceCheck, {
      PrimarySubscriber: values.isPrimarySubscriber,
    });
    void submit();
  };

  const skip = () =>
    saveAndGoOn(async () => {
      await removeInsurance('InsuranceForm');
      recordTelehealthEvent(AnalyticEventName.AmwellViewInsuranceClickPlanUnavailable);
    });

  if (loading) return <ScreenSpinner />;
  return (
    <FormFrame
      bottomBar={
        <BottomButtons
          variant="vertical"
          primary={{
            title: t('continue'),
            onPress: onContinue,
            isLoading: isSubmitting,
            isDisabled: missingFields(values, choices).length > 0,
          }}
          secondary={{ title: t('planNotListed'), onPress: skip, isLoading: isSubmitting }}
        />
      }
    >
      <OutageNotice source="TelehealthInsuranceDetail" />
      <StepTitle title={t('title')} subtitle={t('subtitle')} />
      <Flex gap={4}>
        <FormPicker
          control={control}
          name="insuranceProvider"
          label={t('label.insuranceProvider')}
          placeholder={t('placeholderInsuranceProvider')}
          options={choices.healthPlans.map(({ name, qualifier }) => ({ label: name, value: qualifier }))}
          onChange={recheckErrors}
        />
        <Flex flexDirection="row" gap={2}>
          <FormTextInput
            {...idInput}
            {...ID_INPUT}
            control={control}
            name="subscriberId"
            label={t('label.subscriberId')}
            style={styles.id}
          />
          <FormTextInput
            {...suffixInput}
            {...ID_INPUT}
            control={control}
            name="subscriberSuffix"
            label={t('label.subscriberSuffix')}
            style={styles.suffix}
          />
        </Flex>
        <Text variant="body1Bold">{t('radioTitle')}</Text>
        <RadioGroup<'YES' | 'NO'>
          component={RadioButton}
          orientation="horizontal"
          options={[
            { label: t('radioYes'), value: 'YES' },
            { label: t('radioNo'), value: 'NO' },
          ]}
          value={values.isPrimarySubscriber}
          onValueChange={chooseSubscriber}
          containerStyle={styles.answers}
        />
        {values.isPrimarySubscriber === 'NO' && (
          <OtherSubscriberFields
            control={control}
            relationships={choices.relationships}
            onReload={onReload}
            inputs={otherInputs}
            onChangeMonth={recheckErrors}
          />
        )}
      </Flex>
    </FormFrame>
  );
};

const styles = StyleSheet.create({
  id: { flex: 65 },
  suffix: { flex: 35 },
  answers: { gap: spacing.standard },
});
