import { NetworkStatus } from '@apollo/client';
import { useRetry, WuiRefreshControl } from '@wren/mobile-ui';
import { useTranslation } from 'react-i18next';
import { ScrollView } from 'react-native';
import { withScrollAnimation } from '../../../../chrome';
import { dateFormats, formatDate } from '../../../../formats';
import { RowsLoading } from '../../../../panels/RecordPage';
import { SvgAssets } from '../../../../pictures';
import { usePatientAttributionData } from '../../../../queries';
import { isOrioleAndKestrelPatient } from '../../../../queries/patientType';
import { Brand, MessageType } from '../../../../schema/enumerations';
import { MessageCategory } from '../../MessageCategory';
import { type SuggestedProvider, useSuggestedProviders } from '../../records/lookUps';
import { type MessagingScreenProps, MessagingStackRoutes, type ProviderStep } from '../../routes';
import { useMessagingEvent } from '../../useMessagingEvent';
import { useViewEvent } from '../../useViewEvent';
import { ButtonCardList, type CardItem } from '../page/ButtonCardList';
import { ChoicePage } from '../page/ChoicePage';
import { OrioleQuestionCTA } from '../page/infoCards';
import { KestrelInfoCard } from './KestrelInfoCard';
import { ProviderUnavailableScreen } from './ProviderUnavailableScreen';
import { providerCard, recipientOf, useOpenStep } from './providerSteps';

const visitLine = ({ mostRecentPatientAppointment: start }: SuggestedProvider) => {
  const day = start && formatDate(start, dateFormats.fullDate);
  if (!day) return undefined;
  return new Date(start) >= new Date() ? `Upcoming visit: ${day}` : `Last visit: ${day}`;
};

type Props = MessagingScreenProps<'SelectProviderScreen' | 'MedicalRecordUpdateSelectProviderScreen'>;

export const SelectProviderScreen = withScrollAnimation(({ navigation, route }: Props) => {
  // The "MessageTeam" feature starts here, without either param.
  const { source, messageType = MessageType.PATIENTCASE_CLINICALQUESTION } = route.params ?? {};
  const { t } = useTranslation('messaging');
  const recordEvent = useMessagingEvent();
  const openStep = useOpenStep();
  const { data, loading, error, networkStatus, refetch } = useSuggestedProviders();
  const { retry } = useRetry(refetch);
  const hasBothBrands = isOrioleAndKestrelPatient(usePatientAttributionData().data);

  const providers = data?.patient?.suggestedProviders ?? [];
  const initiatedSource = String(source);
  const isRecordUpdate = source === MessageCategory.MedicalRecord;
  const isQuestion = source === MessageCategory.MessageProvider;

  useViewEvent(networkStatus === NetworkStatus.ready, () =>
    recordEvent('viewSuggestedProviders', { initiatedSource, noData: String(providers.length === 0) }),
  );

  const handleItemPress = (provider: SuggestedProvider) => {
    recordEvent('clickSuggestedProvider');
    const departmentIds = provider.messagingDepartmentIds ?? [];
    const next: ProviderStep = {
      name: 'NewMessageScreen',
      params: {
        to: recipientOf(provider),
        subject: isRecordUpdate ? t('medicalRecordUpdate') : undefined,
        messageType,
        messageCategory: source,
      },
    };
    if (departmentIds.length > 1)
      navigation.navigate(MessagingStackRoutes.SelectProviderLocationScreen, { departmentIds, next });
    else openStep(next);
  };

  const oriole: CardItem = {
    id: Brand.ORIOLE,
    title: 'Oriole',
    subtitle: t('urgentCareProviders'),
    avatarIconProps: { source: SvgAssets.LogoOriole },
    onPress: () => {
      recordEvent('clickSuggestedProvider');
      navigation.navigate(MessagingStackRoutes.MessagingUnavailableScreen);
    },
  };
  const items = providers.map(provider => ({
    ...providerCard(provider),
    ...(isRecordUpdate
      ? { subtitle: t('estResponseTime'), body: provider.specialty ?? '' }
      : { body: visitLine(provider) }),
    onPress: () => handleItemPress(provider),
  }));

  return (
    <ChoicePage
      loadingView={loading && <RowsLoading testID="messaging-select-provider-loading" variant="avatar" />}
      error={providers.length === 0 && error}
      onRetry={retry}
    >
      {providers.length === 0 ? (
        <ScrollView refreshControl={<WuiRefreshControl refreshing={false} onRefresh={retry} />}>
          <ProviderUnavailableScreen />
        </ScrollView>
      ) : (
        <ButtonCardList
          items={isQuestion && hasBothBrands ? [oriole, ...items] : items}
          problem={error && t('providersNotLoaded')}
          topInfoBox={isQuestion && <KestrelInfoCard initiatedSource={initiatedSource} />}
          bottomInfoBox={source && !isQuestion && <OrioleQuestionCTA initiatedSource={initiatedSource} />}
        />
      )}
    </ChoicePage>
  );
});
