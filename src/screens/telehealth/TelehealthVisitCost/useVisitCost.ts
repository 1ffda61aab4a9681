import { useNavigation } from '@react-navigation/native';
import {
  AmwellModule,
  type AmwellPaymentMethod,
  type AmwellVisitCost,
  crashLog,
  resumeSigningIn,
} from '@wren/device';
import { isUnclear, sendOnce } from '@wren/mobile-ui';
import { useEffect, useEffectEvent, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { whenVisitWritten } from '#/core/telehealth/visit';
import { useVisitWrite } from '#/hooks/useVisitWrite';
import { useProviderUnavailableDialog } from '#/screens/telehealth/useProviderUnavailableDialog';
import { isCovered, isEligibilityError, isProviderOffline, logCost } from '#/screens/telehealth/visitCost';
import { COUPON } from './CouponField';

const logCard = (card: AmwellPaymentMethod | null) => {
  const validity = card?.isExpired ? 'expired' : 'valid';
  void crashLog.setAttribute('telehealth_payment_method', card ? validity : 'none');
};

const isSameCode = (entered: string, applied = '') => entered.trim().toUpperCase() === applied.toUpperCase();

/**
 * The visit's cost and the card on file. Builds the visit, unless the insurance check already did and passed
 * its cost. `cost` is undefined until the vendor returns it: the patient must consent to no other price.
 */
export const useVisitCost = (givenCost?: AmwellVisitCost) => {
  const { t } = useTranslation('screen-Telehealth-PreVisit-TelehealthVisitCost');
  const navigation = useNavigation();
  const showProviderUnavailable = useProviderUnavailableDialog();
  const { write, isWriting: isApplyingCoupon, reportFailure, reportUnsaved } = useVisitWrite();
  const [isOpening, setOpening] = useState(true);
  const [cost, setCost] = useState(givenCost);
  const [card, setCard] = useState<AmwellPaymentMethod | null>();
  const [isPlanUnconfirmed, setPlanUnconfirmed] = useState(Boolean(givenCost && !isCovered(givenCost)));
  const [isCostOutdated, setCostOutdated] = useState(false);
  const [couponResult, setCouponResult] = useState<'accepted' | 'refused'>();

  const readCost = async () => {
    const read = await AmwellModule.getVisitCost();
    setCost(read);
    setCostOutdated(false);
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

  const recover = async (error: unknown, isBuilt: boolean) => {
    if (!navigation.isFocused()) return crashLog.recordError(error);
    if (isProviderOffline(error)) return showProviderUnavailable(error);
    if (isEligibilityError(error)) {
      crashLog.recordError(error);
      setPlanUnconfirmed(true);
      return refetch();
    }
    reportFailure(error, t('toast.unknownError'));
    // After a failed build the vendor may still hold the cost of an earlier one, with another plan.
    if (isBuilt) await refetch();
  };

  const init = async () => {
    let isBuilt = Boolean(givenCost);
    try {
      if (!isBuilt) {
        await whenVisitWritten();
        crashLog.log('TelehealthVisitCost_buildVisit()');
        await AmwellModule.buildVisit();
        isBuilt = true;
        crashLog.log('TelehealthVisitCost_getVisitCost()');
        logCost(await readCost());
      }
      crashLog.log('TelehealthVisitCost_getPaymentMethod()');
      logCard(await readCard());
    } catch (error) {
      await recover(error, isBuilt);
    }
    setOpening(false);
  };

  const initOnMount = useEffectEvent(init);
  useEffect(() => void initOnMount(), []);

  const retry = () => {
    setOpening(true);
    setPlanUnconfirmed(false);
    resumeSigningIn();
    void init();
  };

  const retryCard = async () => {
    resumeSigningIn();
    await readCard().then(logCard, crashLog.recordError);
  };

  /** Resolves with the error if only the new cost couldn't be read. */
  const sendCoupon = async (code: string) => {
    crashLog.log('TelehealthVisitCost_applyCouponCode()');
    // If the vendor has already accepted the coupon, only the new cost is missing.
    if (!isCostOutdated)
      await sendOnce('coupon', {
        send: async () => {
          await AmwellModule.applyCouponCode(code);
          return true;
        },
        find: async () => isSameCode(code, (await AmwellModule.getVisitCost()).couponCode) || undefined,
      });
    setCouponResult('accepted');
    setCostOutdated(true);
    return readCost().then(logCost, (error: unknown) => error);
  };

  const applyCoupon = (code: string) =>
    write(() => sendCoupon(code), {
      input: { step: COUPON, values: code },
      onDone: (costError, hasLeft) => {
        if (!costError) return;
        // The coupon holds, so there is nothing to tell a patient who has left.
        if (hasLeft) crashLog.recordError(costError);
        else reportFailure(costError, t('toast.unknownError'));
        void refetch();
      },
      onFailure: (error, hasLeft) => {
        if (hasLeft || isUnclear(error)) reportUnsaved(error, t('toast.unknownError'), hasLeft);
        else setCouponResult('refused');
      },
    });

  const onUpdatePaymentMethod = (stored?: AmwellPaymentMethod) => {
    setCard(stored);
    if (stored) logCard(stored);
  };

  return {
    isOpening,
    cost,
    isCostOutdated,
    card,
    isPlanUnconfirmed,
    couponResult,
    isApplyingCoupon,
    retry,
    retryCard,
    applyCoupon,
    onUpdatePaymentMethod,
  };
};
