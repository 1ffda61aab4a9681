import { useNavigation } from '@react-navigation/native';
import {
  AmwellModule,
  type AmwellPaymentMethod,
  type AmwellVisitCost,
  crashLog,
  errorCodeOf,
} from '@wren/device';
import { useEffect, useEffectEvent, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useReportFailure } from '../useReportFailure';
import { isCovered, isEligibilityError, noteCost, SELF_PAY_COST } from '../visitCost';
import { useProviderUnavailableDialog } from './useProviderUnavailableDialog';

const noteCard = (card: AmwellPaymentMethod | null) => {
  const validity = card?.isExpired ? 'expired' : 'valid';
  void crashLog.setAttribute('telehealth_payment_method', card ? validity : 'none');
};

/**
 * The visit's cost and the card on file. Builds the visit, unless the insurance check already did and passed
 * its cost.
 */
export const useVisitCost = (givenCost?: AmwellVisitCost) => {
  const { t } = useTranslation('screen-Telehealth-PreVisit-TelehealthVisitCost');
  const navigation = useNavigation();
  const reportFailure = useReportFailure();
  const showProviderUnavailable = useProviderUnavailableDialog();
  const [isOpening, setOpening] = useState(true);
  const [cost, setCost] = useState(givenCost ?? SELF_PAY_COST);
  const [card, setCard] = useState<AmwellPaymentMethod | null>();
  const [isPlanUnconfirmed, setPlanUnconfirmed] = useState(Boolean(givenCost && !isCovered(givenCost)));
  const [couponResult, setCouponResult] = useState<'accepted' | 'refused'>();

  const readCost = async () => {
    const read = await AmwellModule.getVisitCost();
    setCost(read);
    return read;
  };

  const readCard = async () => {
    const read = await AmwellModule.getPaymentMethod();
    // A card that the patient entered meanwhile is the newer one.
    setCard(entered => entered ?? read ?? null);
    return read;
  };

  const refetch = async () => {
    crashLog.log('TelehealthVisitCost_refetch()');
    await readCost()
      .then(readCard)
      .catch(() => {});
  };

  const recover = async (error: unknown) => {
    if (!navigation.isFocused()) return crashLog.recordError(error);
    if (errorCodeOf(error) === 'PROVIDER_OFFLINE') {
      crashLog.recordError(error);
      return showProviderUnavailable();
    }
    if (isEligibilityError(error)) {
      crashLog.recordError(error);
      setPlanUnconfirmed(true);
    } else reportFailure(error, t('toast.unknownError'));
    await refetch();
  };

  const init = useEffectEvent(async () => {
    try {
      if (!givenCost) {
        crashLog.log('TelehealthVisitCost_buildVisit()');
        await AmwellModule.buildVisit();
        crashLog.log('TelehealthVisitCost_getVisitCost()');
        noteCost(await readCost());
      }
      crashLog.log('TelehealthVisitCost_getPaymentMethod()');
      noteCard(await readCard());
    } catch (error) {
      await recover(error);
    }
    setOpening(false);
  });

  useEffect(() => void init(), []);

  const applyCoupon = async (code: string) => {
    crashLog.log('TelehealthVisitCost_applyCouponCode()');
    try {
      await AmwellModule.applyCouponCode(code);
    } catch {
      return setCouponResult('refused');
    }
    setCouponResult('accepted');
    try {
      noteCost(await readCost());
    } catch (error) {
      reportFailure(error, t('toast.unknownError'));
      await refetch();
    }
  };

  const onUpdatePaymentMethod = (stored: AmwellPaymentMethod) => {
    setCard(stored);
    noteCard(stored);
  };

  return { isOpening, cost, card, isPlanUnconfirmed, couponResult, applyCoupon, onUpdatePaymentMethod };
};
