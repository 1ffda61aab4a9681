import { useTranslation } from 'react-i18next';
import { ListItem, RootView, Text } from '#/components/base';
import { usePending } from '#/components/partial/usePending';
import { AnalyticEventName } from '#/core/analytics/productEvents';
import { jump } from '#/core/routing';
import { StepTitle } from '#/screens/telehealth/steps/StepParts';
import { useNextStep } from '#/screens/telehealth/steps/useNextStep';
import { useViewEvent } from '#/screens/telehealth/steps/useViewEvent';
import { OutageNotice } from './OutageNotice';
import { removeInsurance } from './removeInsurance';

export const TelehealthInsurance = () => {
  const { t } = useTranslation('screen-Telehealth-PreVisit-TelehealthInsurance');
  const { saveAndGoOn } = useNextStep('TelehealthVisitCost', t('toast.error'));
  const { isPending, track } = usePending();
  useViewEvent(AnalyticEventName.AmwellViewPaymentOptions);

  const payMyself = () => track(saveAndGoOn(() => removeInsurance('TelehealthInsurance')));

  return (
    <RootView>
      <OutageNotice source="TelehealthInsurance" />
      <StepTitle title={t('title')} />
      <ListItem disabled={isPending} onPress={() => jump('TelehealthInsuranceDetail')}>
        <Text variant="body1Bold">{t('insuranceYes')}</Text>
      </ListItem>
      <ListItem disabled={isPending} onPress={payMyself}>
        <Text variant="body1Bold">{t('insuranceNo')}</Text>
      </ListItem>
    </RootView>
  );
};
