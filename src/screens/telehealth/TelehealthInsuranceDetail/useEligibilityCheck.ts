import { useNavigation } from '@react-navigation/native';
import { type AmwellInsuranceData, AmwellModule, type AmwellVisitCost, crashLog } from '@wren/device';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { AnalyticEventName } from '#/core/analytics/productEvents';
import { jump } from '#/core/routing';
import { recordTelehealthEvent } from '#/core/telehealth/recordTelehealthEvent';
import { useReportFailure } from '#/screens/telehealth/useReportFailure';
import { isCovered, isEligibilityError, logCost } from '#/screens/telehealth/visitCost';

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

/** Builds the visit with the stored insurance, and opens its cost or the notice that the plan is unconfirmed. */
export const useEligibilityCheck = () => {
  const { t } = useTranslation('screen-Telehealth-PreVisit-TelehealthInsuranceDetail');
  const navigation = useNavigation();
  const reportFailure = useReportFailure();
  const [isChecking, setChecking] = useState(false);

  /** Resolves with undefined when the patient should stay on the form. */
  const findCost = async (): Promise<AmwellVisitCost | undefined> => {
    let isBuilt = false;
    try {
      crashLog.log('TelehealthInsuranceDetail_buildVisit()');
      await AmwellModule.buildVisit();
      isBuilt = true;
      return await readCost();
    } catch (error) {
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

  const checkEligibility = async (insuranceData: AmwellInsuranceData) => {
    setChecking(true);
    const visitCost = await findCost();
    setChecking(false);
    if (!visitCost || !navigation.isFocused()) return;
    if (isCovered(visitCost)) jump('TelehealthVisitCost', { visitCost });
    else jump('TelehealthEligibilityFailed', { visitCost, insuranceData });
  };

  return { isChecking, checkEligibility };
};
