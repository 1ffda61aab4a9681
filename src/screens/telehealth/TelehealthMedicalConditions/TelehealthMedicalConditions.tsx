/*
 * Lets the patient tick medical conditions before the visit and then leads to the allergies.
 * `ChecklistStep` does the work; this screen gives it the texts, the vendor's read and write
 * functions and the navigation from `useNextStep`.
 */
import { AmwellModule, crashLog } from '@wren/device';
import { useTranslation } from 'react-i18next';
import { AnalyticEventName } from '#/core/analytics/productEvents';
import { ChecklistStep } from '#/screens/telehealth/steps/ChecklistStep';
import { useNextStep } from '#/screens/telehealth/steps/useNextStep';
import { useViewEvent } from '#/screens/telehealth/steps/useViewEvent';

/**
 * The ticks carry no names, so their position alone tells which condition each belongs to. Their
 * order must stay as it was read.
 */
const write = (ticks: boolean[]) => {
  crashLog.log('TelehealthMedicalConditions_updateMedicalConditions()');
  return AmwellModule.updateMedicalConditions(ticks);
};

export const TelehealthMedicalConditions = () => {
  const { t } = useTranslation('screen-Telehealth-PreVisit-TelehealthMedicalConditions');
  useViewEvent(AnalyticEventName.AmwellViewDiagnosisCondition);
  return (
    <ChecklistStep
      {...useNextStep<boolean[]>('TelehealthAllergies', t('toast.error'))}
      texts={{ title: t('title'), continue: t('continue'), skip: t('skip') }}
      read={AmwellModule.getMedicalConditions}
      write={write}
    />
  );
};
