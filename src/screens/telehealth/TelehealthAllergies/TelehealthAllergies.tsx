import { AmwellModule, crashLog } from '@wren/device';
import { useTranslation } from 'react-i18next';
import { AnalyticEventName } from '#/core/analytics/productEvents';
import { ChecklistStep } from '#/screens/telehealth/steps/ChecklistStep';
import { useNextStep } from '#/screens/telehealth/steps/useNextStep';
import { useViewEvent } from '#/screens/telehealth/steps/useViewEvent';

const write = (ticks: boolean[]) => {
  crashLog.log('TelehealthAllergies_updateAllergies()');
  return AmwellModule.updateAllergies(ticks);
};

export const TelehealthAllergies = () => {
  const { t } = useTranslation('screen-Telehealth-PreVisit-TelehealthAllergies');
  useViewEvent(AnalyticEventName.AmwellViewMedicationAllergies);
  return (
    <ChecklistStep
      {...useNextStep<boolean[]>('TelehealthMedications', t('toast.error'))}
      texts={{ title: t('title'), continue: t('continue'), skip: t('skip') }}
      read={AmwellModule.getAllergies}
      write={write}
    />
  );
};
