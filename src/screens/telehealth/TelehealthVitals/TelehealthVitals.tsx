/*
 * The vitals step of the visit: loads the patient's age and stored values, shows the form, and
 * saves or skips on the way to the pharmacy step. Input kept from an earlier failed save takes
 * precedence over the vendor's values.
 */
import { useTranslation } from 'react-i18next';
import { ScreenSpinner } from '#/components/base/ScreenSpinner';
import { AnalyticEventName } from '#/core/analytics/productEvents';
import { useNextStep } from '#/screens/telehealth/steps/useNextStep';
import { useViewEvent } from '#/screens/telehealth/steps/useViewEvent';
import { useVitalsForm } from './useVitalsForm';
import { VitalsForm } from './VitalsForm';
import type { VitalsValues } from './vitalsRules';

export const TelehealthVitals = () => {
  const { t } = useTranslation('screen-Telehealth-PreVisit-TelehealthVitals');
  const { kept, goOn, saveAndGoOn } = useNextStep<VitalsValues>('TelehealthPharmacy', t('toast.error'));
  const { consumerAge, initialValues, loading, submitVitalsForm } = useVitalsForm();
  useViewEvent(AnalyticEventName.AmwellViewVitals);

  // The form must not mount before the values are there, because `useForm` takes its default
  // values at mount.
  if (loading) return <ScreenSpinner />;
  return (
    <VitalsForm
      consumerAge={consumerAge}
      initialValues={kept ?? initialValues}
      handleSubmit={values => saveAndGoOn(() => submitVitalsForm(values), { input: values })}
      handleSkip={goOn}
    />
  );
};
