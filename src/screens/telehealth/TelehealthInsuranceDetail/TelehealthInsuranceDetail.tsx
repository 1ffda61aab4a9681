/*
 * Shows the insurance form and carries its submission through to the next screen. The choices are
 * read first, which leads to a spinner, an error that can be retried, or the form. A submission is
 * converted, stored with the vendor and then checked by building the visit. The cost that comes
 * back decides between the cost screen and the one for failed eligibility; without a cost the
 * patient stays on the form.
 */
import { AmwellModule, crashLog } from '@wren/device';
import { useKeptInput, useLoadState } from '@wren/mobile-ui';
import { useTranslation } from 'react-i18next';
import { ScreenSpinner } from '#/components/base/ScreenSpinner';
import { ErrorMessage } from '#/components/partial/ErrorMessage';
import { AnalyticEventName } from '#/core/analytics/productEvents';
import { jump } from '#/core/routing/jump';
import { useVisitWrite } from '#/hooks/useVisitWrite';
import { useVendorRead } from '#/screens/telehealth/steps/useVendorRead';
import { useViewEvent } from '#/screens/telehealth/steps/useViewEvent';
import { useProviderUnavailableDialog } from '#/screens/telehealth/useProviderUnavailableDialog';
import { isCovered, isProviderOffline } from '#/screens/telehealth/visitCost';
import { InsuranceForm } from './InsuranceForm';
import { type InsuranceValues, toInsuranceData } from './insuranceRules';
import { readInsuranceChoices } from './readInsuranceChoices';
import { useEligibilityCheck } from './useEligibilityCheck';

const STEP = 'insurance';

export const TelehealthInsuranceDetail = () => {
  const { t } = useTranslation('screen-Telehealth-PreVisit-TelehealthInsuranceDetail');
  const result = useVendorRead(readInsuranceChoices);
  const choices = result.data;
  const { state, retry } = useLoadState(result, choices);
  const showProviderUnavailable = useProviderUnavailableDialog();
  const { write, isWriting, reportFailure, reportUnsaved } = useVisitWrite();
  const checkEligibility = useEligibilityCheck(reportFailure);
  const kept = useKeptInput<InsuranceValues>(STEP);
  useViewEvent(AnalyticEventName.AmwellViewInsurance);

  const submitInsurance = (values: InsuranceValues) => {
    // Converted once, so the vendor and the eligibility screen get the same data. The unconverted
    // values go into `input`, because the form works with month names.
    const insuranceData = toInsuranceData(values);
    const submit = async () => {
      crashLog.log('TelehealthInsuranceDetail_handleSubmit() - Attempting to update insurance');
      // Has to finish before the check, which builds the visit with the stored insurance. If it
      // rejects, no visit is built.
      await AmwellModule.updateInsuranceSubscription(insuranceData);
      crashLog.log('TelehealthInsuranceDetail_handleSubmit() - Successfully updated insurance');
      void crashLog.setAttribute('telehealth_insurance_provider', insuranceData.insuranceProvider);
      return checkEligibility();
    };
    return write(submit, {
      input: { step: STEP, values },
      onFailure: (error, hasLeft) => {
        // An offline provider can also be noticed during the eligibility check, which rethrows
        // that error instead of reporting it. The patient then sees a dialog, or, having left the
        // screen, nothing: the error is only recorded.
        if (!isProviderOffline(error)) return reportUnsaved(error, t('toast.error'), hasLeft);
        if (hasLeft) crashLog.recordError(error);
        else showProviderUnavailable(error);
      },
      goOn: visitCost => {
        // The eligibility check has already reported the failure when it resolves with undefined.
        if (!visitCost) return;
        if (isCovered(visitCost)) jump('TelehealthVisitCost', { visitCost });
        else jump('TelehealthEligibilityFailed', { visitCost, insuranceData });
      },
    });
  };

  if (state === 'loading') return <ScreenSpinner />;
  // A rejected read of the health plans leads here. Rejections of the other two reads are caught
  // in `readInsuranceChoices`, so the form still opens without relationships or a stored
  // subscription.
  if (!choices) return <ErrorMessage onPress={retry} />;
  return (
    <InsuranceForm
      {...choices}
      kept={kept}
      loading={isWriting || result.loading}
      onReload={retry}
      handleSubmit={submitInsurance}
    />
  );
};
