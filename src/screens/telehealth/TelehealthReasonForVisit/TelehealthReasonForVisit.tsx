import { AmwellModule } from '@wren/device';
import { useForm, useWatch } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { Text } from '#/components/base';
import { FormFrame } from '#/components/forms/FormFrame';
import { FormTextInput } from '#/components/forms/FormTextInput';
import { BottomButtons } from '#/components/partial/BottomButtons';
import { AnalyticEventName } from '#/core/analytics/productEvents';
import { StepTitle } from '#/screens/telehealth/steps/StepParts';
import { useNextStep } from '#/screens/telehealth/steps/useNextStep';
import { useViewEvent } from '#/screens/telehealth/steps/useViewEvent';

const MAX_VISIT_REASON_LENGTH = 230;

export const TelehealthReasonForVisit = () => {
  const { t } = useTranslation('screen-Telehealth-Previsit-TelehealthReasonForVisit');
  const { kept, saveAndGoOn } = useNextStep<string>('TelehealthAttachments', t('toast.error'));
  const { control, handleSubmit } = useForm({
    values: { visitReason: kept ?? '' },
    resetOptions: { keepDirtyValues: true },
    mode: 'onTouched',
  });
  const { length } = useWatch({ control, name: 'visitReason' });
  const isTooLong = length > MAX_VISIT_REASON_LENGTH;
  useViewEvent(AnalyticEventName.AmwellViewReasonforvisit);

  const submit = handleSubmit(({ visitReason }) =>
    saveAndGoOn(() => AmwellModule.setReasonForVisit(visitReason), { input: visitReason }),
  );

  return (
    <FormFrame
      bottomBar={
        <BottomButtons
          primary={{ title: t('continue'), isDisabled: !length || isTooLong, onPress: submit }}
        />
      }
    >
      <StepTitle title={t('title')} />
      <FormTextInput
        control={control}
        name="visitReason"
        rules={{
          required: t('error.visitReason.required'),
          maxLength: {
            value: MAX_VISIT_REASON_LENGTH,
            message: t('error.visitReason.maxLength', { maxVisitReasonLength: MAX_VISIT_REASON_LENGTH }),
          },
        }}
        label={t('label.reason')}
        accessoryText={
          <Text variant="body2" color={isTooLong ? 'statusNegative' : 'textSecondary'}>
            {t('accessoryText', { current: length, max: MAX_VISIT_REASON_LENGTH })}
          </Text>
        }
        placeholder={t('placeholder.reason')}
        multiline
        maxLength={MAX_VISIT_REASON_LENGTH}
        inputStyle={styles.input}
      />
    </FormFrame>
  );
};

const styles = StyleSheet.create({ input: { minHeight: 100 } });
