import { AmwellModule, type AmwellVisitCost, crashLog } from '@wren/device';
import { useTranslation } from 'react-i18next';
import { AnalyticEventName } from '#/core/analytics/productEvents';
import { recordTelehealthEvent } from '#/core/telehealth/recordTelehealthEvent';
import { isCovered, isEligibilityError, isProviderOffline, logCost } from '#/screens/telehealth/visitCost';

const readCost = async () => {
  crashLog.log('TelehealthInsuranceDetail_getVisitCost()');
  const cost = await AmwellModule.getVisitCost();
  logCost(cost);
  if (isCovered(cost)) recordTelehealthEvent(AnalyticEventName.AmwellViewInsurancePlanAccepted);
  return cost;
};

const refetch = () => {
  crashLog.log('TelehealthInsuranceDetail_refetch()');
  return AmwellModule.getVisitCost().catch(() => undefined);
};

/**
 * Returns a function that builds the visit with the stored insurance. It resolves with the cost, or with undefined when
 * the patient should stay on the form.
 */
export const useEligibilityCheck = (reportFailure: (error: unknown, message: string) => void) => {
  const { t } = useTranslation('screen-Telehealth-PreVisit-TelehealthInsuranceDetail');

  return async (): Promise<AmwellVisitCost | undefined> => {
    let isBuilt = false;
    try {
      crashLog.log('TelehealthInsuranceDetail_buildVisit()');
      await AmwellModule.buildVisit();
      isBuilt = true;
      return await readCost();
    } catch (error) {
      if (isProviderOffline(error)) throw error;
      recordTelehealthEvent(AnalyticEventName.AmwellViewInsurancePlanNotParticipating);
      const selfPayCost = isEligibilityError(error) && (await refetch());
      if (selfPayCost) {
        crashLog.recordError(error);
        return selfPayCost;
      }
      reportFailure(error, t('toast.unknownError'));
      // After a failed build the vendor may still hold the cost of an earlier one, with another plan.
      const cost = isBuilt && (await refetch());
      return cost && isCovered(cost) ? cost : undefined;
    }
  };
};
