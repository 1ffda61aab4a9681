import { useTheme } from '@wren/mobile-ui';
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { callNumber } from '../../../callNumber';
import { withScrollAnimation } from '../../../chrome';
import { useApp } from '../../../contract';
import { SvgAssets } from '../../../pictures';
import { usePatientAttributionData } from '../../../queries';
import { isOrioleAndKestrelPatient } from '../../../queries/patientType';
import { MessageType } from '../../../schema/enumerations';
import { useTestResults } from '../../testResults/records/useTestResults';
import { AFTERCARE_SUPPORT_PHONE_NUMBER } from '../constants';
import { MessageCategory } from '../MessageCategory';
import { type MessagingScreenProps, MessagingStackRoutes } from '../routes';
import { useMessagingEvent } from '../useMessagingEvent';
import { ButtonCardList, type CardItem } from './page/ButtonCardList';
import { ChoicePage } from './page/ChoicePage';
import { CustomInfoCard } from './page/infoCards';
import { useBrandIcon } from './page/useBrandIcon';
import { generalQuestion } from './provider/providerSteps';

export const SelectCategoryScreen = withScrollAnimation(
  ({ navigation }: MessagingScreenProps<'SelectCategoryScreen'>) => {
    const { t } = useTranslation('messaging');
    const recordEvent = useMessagingEvent();
    const { colors } = useTheme().theme;
    const { isMessagingTestResultsEnabled } = useApp();
    const icon = useBrandIcon();
    const results = useTestResults();
    const hasBothBrands = isOrioleAndKestrelPatient(usePatientAttributionData().data);

    useEffect(() => {
      recordEvent('viewMessageTypeSelection');
    }, [recordEvent]);

    const messageProvider = () => {
      // While the results load, the next page already offers a general question.
      if (isMessagingTestResultsEnabled && (results.loading || results.data.length > 0))
        navigation.navigate(MessagingStackRoutes.SelectGeneralQuestionsOrTestResultsScreen);
      else navigation.navigate(MessagingStackRoutes.SelectProviderScreen, generalQuestion);
    };

    const card = (
      id: Exclude<MessageCategory, MessageCategory.TestResults>,
      avatarIconProps: CardItem['avatarIconProps'],
      open: () => void,
    ) => ({
      id,
      title: t(id),
      subtitle: t(`${id}Desc`),
      avatarIconProps,
      onPress: () => {
        recordEvent('clickMessageTypeSelection', { messageCategory: id });
        open();
      },
    });

    const items = [
      card(
        MessageCategory.MessageProvider,
        icon(SvgAssets.MessageProviderOutlined, SvgAssets.MessageProviderOutlinedWren),
        messageProvider,
      ),
      card(
        MessageCategory.Scheduling,
        icon(SvgAssets.CalendarSchedulingOutlined, SvgAssets.CalendarSchedulingOutlinedWren),
        () => navigation.navigate(MessagingStackRoutes.SchedulingAndAppointmentsScreen),
      ),
      card(
        MessageCategory.Prescription,
        icon(SvgAssets.PrescriptionRefillOutlined, SvgAssets.PrescriptionRefillOutlinedWren),
        () => navigation.navigate(MessagingStackRoutes.SelectProviderForPrescriptionScreen),
      ),
      card(MessageCategory.Billing, icon(SvgAssets.InsuranceBillingOutlined, SvgAssets.BillIconWren), () =>
        navigation.navigate(MessagingStackRoutes.SelectBillingVisitScreen),
      ),
      card(MessageCategory.Insurance, icon(SvgAssets.InsuranceOutlined, SvgAssets.InsurranceIconWren), () =>
        navigation.navigate(MessagingStackRoutes.SelectInsuranceTypeScreen),
      ),
      card(
        MessageCategory.MedicalRecord,
        icon(SvgAssets.MedicalRecordOutlined, SvgAssets.MedicalRecordOutlinedWren),
        () =>
          navigation.navigate(MessagingStackRoutes.MedicalRecordUpdateSelectProviderScreen, {
            source: MessageCategory.MedicalRecord,
            messageType: MessageType.PATIENTCASE_ADMINISTRATIVE,
          }),
      ),
    ];

    return (
      <ChoicePage>
        <ButtonCardList
          items={items}
          topInfoBox={
            hasBothBrands && (
              <CustomInfoCard
                leadingIcon={SvgAssets.Info}
                text={t('oriolePhoneInquiry')}
                linkText={AFTERCARE_SUPPORT_PHONE_NUMBER}
                onLinkPress={() => callNumber(AFTERCARE_SUPPORT_PHONE_NUMBER)}
                containerStyle={{ backgroundColor: colors['color-background-surface-info-default'] }}
              />
            )
          }
        />
      </ChoicePage>
    );
  },
);
