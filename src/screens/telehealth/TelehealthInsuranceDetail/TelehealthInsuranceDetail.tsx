import { crashLog, errorCodeOf } from '@wren/device';
import { useTranslation } from 'react-i18next';
import { AnalyticEventName } from '#/core/analytics/productEvents';
import { jump } from '#/core/routing';
import { useVisitWrite } from '#/hooks/visitWrites';
import { useViewEvent } from '#/screens/telehealth/steps/useViewEvent';
import { useProviderUnavailableDialog } from '#/screens/telehealth/useProviderUnavailableDialog';
import { useReportFailure } from '#/screens/telehealth/useReportFailure';
import { isCovered } from '#/screens/telehealth/visitCost';
import { InsuranceForm } from './InsuranceForm';
import { type InsuranceValues, toInsuranceData } from './insuranceRules';
import { useEligibilityCheck } from './useEligibilityCheck';
import { useInsuranceForm } from './useInsuranceForm';

export const TelehealthInsuranceDetail = () => {
  const { t } = useTranslation('screen-Telehealth-PreVisit-TelehealthInsuranceDetail');
  const { t: tStep } = useTranslation('screen-Telehealth-PreVisit-steps');
  const reportFailure = useReportFailure();
  const { loading, submitInsuranceForm, ...form } = useInsuranceForm();
  const checkEligibility = useEligibilityCheck();
  const showProviderUnavailable = useProviderUnavailableDialog();
  const { write, isWriting } = useVisitWrite();
  useViewEvent(AnalyticEventName.AmwellViewInsurance);

  const submitInsurance = (values: InsuranceValues) => {
    const insuranceData = toInsuranceData(values);
    const submit = async () => {
      crashLog.log('TelehealthInsuranceDetail_handleSubmit() - Attempting to update insurance');
      await submitInsuranceForm(insuranceData);
      crashLog.log('TelehealthInsuranceDetail_handleSubmit() - Successfully updated insurance');
      void crashLog.setAttribute('telehealth_insurance_provider', insuranceData.insuranceProvider);
      return checkEligibility();
    };
    return write(submit, {
      onFailure: (error, hasLeft) => {
        if (errorCodeOf(error) !== 'PROVIDER_OFFLINE')
          return reportFailure(error, hasLeft ? tStep('notSaved') : t('toast.error'));
        crashLog.recordError(error);
        if (!hasLeft) showProviderUnavailable();
      },
      goOn: visitCost => {
        if (!visitCost) return;
        if (isCovered(visitCost)) jump('TelehealthVisitCost', { visitCost });
        else jump('TelehealthEligibilityFailed', { visitCost, insuranceData });
      },
    });
  };

  return <InsuranceForm {...form} loading={loading || isWriting} handleSubmit={submitInsurance} />;
};
