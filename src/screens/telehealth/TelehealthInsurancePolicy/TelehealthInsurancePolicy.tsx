/*
 * Explains how a visit is paid for, by an accepted health plan or by the patient. Apart from the
 * plan names, which `HealthPlanNames` supplies, it shows only translated texts, and it neither
 * reads route parameters nor saves anything.
 */
import { useTranslation } from 'react-i18next';
import { Flex, RootView, Text } from '#/components/base';
import { BottomButtons } from '#/components/partial/BottomButtons';
import { useGoBack } from '#/core/routing';
import { HealthPlanNames } from '#/screens/telehealth/HealthPlanNames';
import { IconRow } from '#/screens/telehealth/IconRow';
import { StepTitle } from '#/screens/telehealth/steps/StepParts';

export const TelehealthInsurancePolicy = () => {
  const { t } = useTranslation('screen-Telehealth-TelehealthInsurancePolicy');
  // The only action of this screen: the button returns to where the patient came from, so the
  // screen can be opened from different places without knowing them.
  const close = useGoBack();

  return (
    <>
      <RootView edges={['left', 'right']}>
        <StepTitle title={t('insuranceModal.title')} subtitle={t('insuranceModal.subtitle')} />
        <Flex gap={6}>
          <IconRow icon="badge" title={t('insuranceModal.healthInsurance')} />
          <Flex gap={1}>
            <Text role="heading" variant="body1Bold">
              {t('insuranceModal.acceptedInsurance')}
            </Text>
            <HealthPlanNames />
          </Flex>
          <IconRow
            icon="cash"
            title={t('insuranceModal.selfPayment')}
            subtitle={t('insuranceModal.visitFee')}
          />
          <Text color="textSecondary">{t('insuranceModal.description')}</Text>
        </Flex>
      </RootView>
      <BottomButtons primary={{ title: t('insuranceModal.ok'), onPress: close }} />
    </>
  );
};
