import { useTranslation } from 'react-i18next';
import { ListItem, RootView, Text } from '#/components/base';
import { AnalyticEventName } from '#/core/analytics/productEvents';
import { jump } from '#/core/routing';
import { StepTitle } from '#/screens/telehealth/steps/StepParts';
import { useNextStep } from '#/screens/telehealth/steps/useNextStep';
import { useViewEvent } from '#/screens/telehealth/steps/useViewEvent';
import { OutageNotice } from './OutageNotice';
import { removeInsurance } from './removeInsurance';

export const TelehealthInsurance = () => {
  const { t } = useTranslation('screen-Telehealth-PreVisit-TelehealthInsurance');
  const { saveAndGoOn, isWriting } = useNextStep('TelehealthVisitCost', t('toast.error'));
  useViewEvent(AnalyticEventName.AmwellViewPaymentOptions);

  const payMyself = () => saveAndGoOn(() => removeInsurance('TelehealthInsurance'));

  return (
    <RootView>
      <OutageNotice source="TelehealthInsurance" />
      <StepTitle title={t('title')} />
      <ListItem disabled={isWriting} onPress={() => jump('TelehealthInsuranceDetail')}>
        <Text variant="body1Bold">{t('insuranceYes')}</Text>
      </ListItem>
      <ListItem disabled={isWriting} onPress={payMyself}>
        <Text variant="body1Bold">{t('insuranceNo')}</Text>
      </ListItem>
    </RootView>
  );
};
