import { useTranslation } from 'react-i18next';
import { withScrollAnimation } from '../../../chrome';
import { Features } from '../../../contract';
import { SvgAssets } from '../../../pictures';
import { MessageType } from '../../../schema/enumerations';
import { MessageCategory } from '../MessageCategory';
import { type MessagingScreenProps, MessagingStackRoutes } from '../routes';
import { useMessagingEvent } from '../useMessagingEvent';
import { ButtonCardList } from './page/ButtonCardList';
import { ChoicePage } from './page/ChoicePage';
import { CustomInfoCard } from './page/infoCards';

export enum InsuranceQuestionType {
  Medication = 'medication',
  ClaimIssue = 'claimIssue',
  UpdateInsurance = 'updateInsurance',
  Other = 'other',
}

export const SelectInsuranceTypeScreen = withScrollAnimation(
  ({ navigation }: MessagingScreenProps<'SelectInsuranceTypeScreen'>) => {
    const { t } = useTranslation('messaging');
    const recordEvent = useMessagingEvent();
    const messageCategory = MessageCategory.Insurance;

    const items = Object.values(InsuranceQuestionType).map(type => {
      const title = t(`insuranceQuestionTypes.${type}`);
      const hint =
        type === InsuranceQuestionType.UpdateInsurance ? 'includeYourNewInsurance' : 'shareYourInsurance';
      const onPress = () => {
        recordEvent('isuranceQuestionSelected', { messageCategory, type });
        navigation.navigate(MessagingStackRoutes.NewMessageScreen, {
          to: {},
          subject: title,
          subjectEditable: false,
          placeholder: t(`insuranceMessagePlaceholder.${hint}`),
          messageCategory,
          messageType: MessageType.PATIENTCASE_BILLING,
        });
      };
      return { id: type, title, onPress };
    });

    const showCoverage = () => {
      recordEvent('isuranceQuestionInsuranceInfo', { messageCategory });
      navigation.navigate(Features.Insurance, { screen: 'InsuranceLandingScreen' });
    };

    return (
      <ChoicePage>
        <ButtonCardList
          items={items}
          bottomInfoBox={
            <CustomInfoCard
              leadingIcon={SvgAssets.Info}
              text={t('insuranceInfoCard.description')}
              linkText={t('insuranceInfoCard.linkText')}
              onLinkPress={showCoverage}
            />
          }
        />
      </ChoicePage>
    );
  },
);
