import { useTranslation } from 'react-i18next';
import { ScreenSpinner } from '#/components/base/ScreenSpinner';
import { AnalyticEventName } from '#/core/analytics/productEvents';
import { useNextStep } from '#/screens/telehealth/steps/useNextStep';
import { useViewEvent } from '#/screens/telehealth/steps/useViewEvent';
import { useVitalsForm } from './useVitalsForm';
import { VitalsForm } from './VitalsForm';

export const TelehealthVitals = () => {
  const { t } = useTranslation('screen-Telehealth-PreVisit-TelehealthVitals');
  const { goOn, saveAndGoOn } = useNextStep('TelehealthPharmacy', t('toast.error'));
  const { consumerAge, initialValues, loading, submitVitalsForm } = useVitalsForm();
  useViewEvent(AnalyticEventName.AmwellViewVitals);

  if (loading) return <ScreenSpinner />;
  return (
    <VitalsForm
      consumerAge={consumerAge}
      initialValues={initialValues}
      handleSubmit={values => saveAndGoOn(() => submitVitalsForm(values))}
      handleSkip={goOn}
    />
  );
};
