import { useTranslation } from 'react-i18next';
import { Divider, Flex, RootView, Text } from '#/components/base';
import { BottomButtons } from '#/components/partial/BottomButtons';
import { AnalyticsSource, AnalyticsUserFlow } from '#/core/analytics/interactionEvents';
import { pressReporter } from '#/core/analytics/pressReporter';
import { AnalyticEventName } from '#/core/analytics/productEvents';
import { jump, useGoBack, useRouteParams } from '#/core/routing';
import { recordTelehealthEvent } from '#/core/telehealth/recordTelehealthEvent';
import { StepTitle } from '#/screens/telehealth/steps/StepParts';
import { useViewEvent } from '#/screens/telehealth/steps/useViewEvent';
import { costTextOf } from '#/screens/telehealth/visitCost';

const reportPress = pressReporter(
  AnalyticsUserFlow.GET_VIRTUAL_URGENT_CARE,
  AnalyticsSource.MODAL_ELIGIBILITY_FAILED,
);

const Entry = ({ label, value }: { label: string; value?: string }) => (
  <Text>
    <Text variant="body1Bold">{label}</Text> {value || '-'}
  </Text>
);

export const TelehealthEligibilityFailed = () => {
  const { t } = useTranslation('screen-Telehealth-PreVisit-TelehealthEligibilityFailed');
  const { visitCost, insuranceData } = useRouteParams<'TelehealthEligibilityFailed'>();
  const close = useGoBack();
  useViewEvent(AnalyticEventName.AmwellViewInsurancePlanUnconfirmed);

  const continueToSelfPay = () => {
    reportPress('Continue to self-pay');
    recordTelehealthEvent(AnalyticEventName.AmwellViewInsurancePlanUnconfirmedClickSelfPay);
    jump('TelehealthVisitCost', { visitCost });
  };

  const editInsurance = () => {
    reportPress('Edit Insurance');
    recordTelehealthEvent(AnalyticEventName.AmwellViewInsurancePlanUnconfirmedClickEditInsurance);
    close();
  };

  return (
    <>
      <RootView edges={['left', 'right']}>
        <StepTitle title={t('title')} subtitle={t('subtitle')} />
        <Flex gap={2}>
          <Text role="heading" variant="title3">
            {t('reviewTitle')}
          </Text>
          <Entry label={t('insurance')} value={insuranceData.insuranceProvider} />
          <Entry label={t('subscriberID')} value={insuranceData.subscriberId} />
          <Entry label={t('suffix')} value={insuranceData.subscriberSuffix} />
          <Divider marginVertical="standard" />
          <Text role="heading" variant="title3">
            {t('selfPaymentTitle')}
          </Text>
          <Text color="textSecondary">{t('paymentSubtitle')}</Text>
          <Text variant="body1Bold" color="textNavyBlue">
            {t('cost', { cost: costTextOf(visitCost) })}
          </Text>
        </Flex>
      </RootView>
      <BottomButtons
        variant="vertical"
        primary={{ title: t('buttonContinue'), onPress: continueToSelfPay }}
        secondary={{ title: t('buttonUpdateInsurance'), onPress: editInsurance }}
      />
    </>
  );
};
