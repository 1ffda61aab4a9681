import { useNavigation } from '@react-navigation/native';
import { crashLog } from '@wren/device';
import { useTranslation } from 'react-i18next';
import { AnalyticEventName } from '#/core/analytics/productEvents';
import { useViewEvent } from '#/screens/telehealth/steps/useViewEvent';
import { useReportFailure } from '#/screens/telehealth/useReportFailure';
import { InsuranceForm } from './InsuranceForm';
import { type InsuranceValues, toInsuranceData } from './insuranceRules';
import { useEligibilityCheck } from './useEligibilityCheck';
import { useInsuranceForm } from './useInsuranceForm';

export const TelehealthInsuranceDetail = () => {
  const { t } = useTranslation('screen-Telehealth-PreVisit-TelehealthInsuranceDetail');
  const navigation = useNavigation();
  const reportFailure = useReportFailure();
  const { loading, submitInsuranceForm, ...form } = useInsuranceForm();
  const { isChecking, checkEligibility } = useEligibilityCheck();
  useViewEvent(AnalyticEventName.AmwellViewInsurance);

  const submitInsurance = async (values: InsuranceValues) => {
    const insuranceData = toInsuranceData(values);
    crashLog.log('TelehealthInsuranceDetail_handleSubmit() - Attempting to update insurance');
    try {
      await submitInsuranceForm(insuranceData);
    } catch (error) {
      return reportFailure(error, t('toast.error'));
    }
    crashLog.log('TelehealthInsuranceDetail_handleSubmit() - Successfully updated insurance');
    void crashLog.setAttribute('telehealth_insurance_provider', insuranceData.insuranceProvider);
    // A patient who went back meanwhile may already be looking at the cost of a visit built otherwise.
    if (navigation.isFocused()) void checkEligibility(insuranceData);
  };

  return <InsuranceForm {...form} loading={loading || isChecking} handleSubmit={submitInsurance} />;
};
