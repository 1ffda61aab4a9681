import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Flex, Text } from '#/components/base';
import { ScreenSpinner } from '#/components/base/ScreenSpinner';
import { FormFrame } from '#/components/forms/FormFrame';
import { Alert } from '#/components/partial/Alert';
import { BottomButtons } from '#/components/partial/BottomButtons';
import { ErrorMessage } from '#/components/partial/ErrorMessage';
import { spacing } from '#/components/theme';
import { AnalyticEventName } from '#/core/analytics/productEvents';
import { jump, useRouteParams } from '#/core/routing';
import { ConsentRow } from '#/screens/telehealth/ConsentRow';
import { useViewEvent } from '#/screens/telehealth/steps/useViewEvent';
import { costTextOf, isCovered } from '#/screens/telehealth/visitCost';
import { useShowAmwellCoupon } from './amwellFlag.host';
import { CardOnFile } from './CardOnFile';
import { CouponField } from './CouponField';
import { PermissionNotice, PlanAccepted, PlanUnconfirmedNotice, Searching } from './notices';
import { useStartVisit } from './useStartVisit';
import { useVisitCost } from './useVisitCost';

export const TelehealthVisitCost = () => {
  const { t } = useTranslation('screen-Telehealth-PreVisit-TelehealthVisitCost');
  const { visitCost: givenCost } = useRouteParams<'TelehealthVisitCost'>();
  const {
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
  } = useVisitCost(givenCost);
  const { isSearching, deniedPermissions, handleContinue } = useStartVisit();
  const { areCouponsOn, retryCoupons } = useShowAmwellCoupon();
  const [hasConsented, setConsented] = useState(false);
  useViewEvent(AnalyticEventName.AmwellViewSelfpay);

  const retryAll = () => {
    retry();
    void retryCoupons();
  };

  if (isOpening && !givenCost) return <ScreenSpinner />;
  if (isSearching) return <Searching />;
  if (!cost) return <ErrorMessage onPress={retryAll} />;

  const visitCost = costTextOf(cost);
  const needsCard = cost.expectedCost > 0 || cost.isBillingDeferred;
  const hasValidCard = Boolean(card && !card.isExpired);
  const canStart =
    hasConsented &&
    !isCostOutdated &&
    !isApplyingCoupon &&
    deniedPermissions.length === 0 &&
    (hasValidCard || !needsCard);
  const consentText =
    cost.eligibilityRequestStatus === 'EMPTY'
      ? t('checkbox.notCovered', { visitCost })
      : t(isCovered(cost) ? 'checkbox.covered' : 'checkbox.failed');

  const editCard = () =>
    jump('TelehealthPaymentInfo', {
      title: t('payTitle', { visitCost }),
      expectedCost: cost.expectedCost,
      paymentMethod: card,
      onUpdatePaymentMethod,
    });

  return (
    <FormFrame
      bottomBar={
        <BottomButtons
          variant="vertical"
          primary={{ title: t('ctaStartVisit'), onPress: handleContinue, isDisabled: !canStart }}
        />
      }
    >
      {needsCard || couponResult ? (
        <Flex gap={4}>
          <Text role="heading" variant="title2" color="textNavyBlue">
            {t('title', { visitCost })}
          </Text>
          <PermissionNotice denied={deniedPermissions} />
          {Boolean(cost.couponCode) && (
            <Alert icon="check-circle">
              <Text variant="body2">{t('alert.couponApplied')}</Text>
            </Alert>
          )}
          {isPlanUnconfirmed && <PlanUnconfirmedNotice />}
          {cost.canApplyCouponCode && areCouponsOn && (
            <CouponField
              appliedCode={cost.couponCode}
              isRefused={Boolean(couponResult) && !isCostOutdated}
              onApply={applyCoupon}
            />
          )}
          <CardOnFile card={card} isLoading={isOpening} onPress={editCard} onRetry={retryCard} />
        </Flex>
      ) : (
        <Flex gap={4}>
          <PermissionNotice denied={deniedPermissions} />
          <PlanAccepted />
        </Flex>
      )}
      <View style={styles.consent}>
        <ConsentRow text={consentText} isChecked={hasConsented} onChange={setConsented} />
      </View>
    </FormFrame>
  );
};

const styles = StyleSheet.create({ consent: { marginTop: 'auto', paddingTop: spacing.gutter } });
