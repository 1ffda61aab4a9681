import { WuiRefreshControl } from '@wren/mobile-ui';
import { useTranslation } from 'react-i18next';
import { Button, Card, Flex, Icon, RootView, Text } from '#/components/base';
import { ScreenSpinner } from '#/components/base/ScreenSpinner';
import { Alert } from '#/components/partial/Alert';
import { ErrorMessage } from '#/components/partial/ErrorMessage';
import { ProviderListItem } from '#/components/partial/ProviderListItem';
import { AnalyticEventName } from '#/core/analytics/productEvents';
import { useAvailabilitySearch } from '#/core/booking/availabilitySearch';
import { jump } from '#/core/routing';
import { recordTelehealthEvent } from '#/core/telehealth/recordTelehealthEvent';
import { providerCardProps } from '#/screens/telehealth/providerCardProps';
import { useViewEvent } from '#/screens/telehealth/steps/useViewEvent';
import { TelehealthProviderStatus } from '#/screens/telehealth/TelehealthProviderStatus';
import { FirstAvailableCard } from './FirstAvailableCard';
import { NoProvidersForFilter, NoProvidersInArea } from './NoProviders';
import { reportPress } from './reportPress';
import { useLocationCheck } from './useLocationCheck';
import { useProviders } from './useProviders';

const handleLearnMore = () => {
  recordTelehealthEvent(AnalyticEventName.AmwellViewProviderSelectionClickLearnmore);
  jump('TelehealthInsurancePolicy');
};

const handlePressProviderDetail = (sourceId: string, index: number) => {
  reportPress('Provider', { provider_id: sourceId });
  recordTelehealthEvent(AnalyticEventName.AmwellViewProviderSelectionClickProviderCard);
  jump('TelehealthProviderDetail', { sourceId, index });
};

export const TelehealthProviders = () => {
  const { t } = useTranslation('screen-Telehealth-TelehealthProviders');
  const { telehealthFilter } = useAvailabilitySearch();
  const { providers, offersFirstAvailable, loading, reload } = useProviders(telehealthFilter);
  const isFiltered = telehealthFilter.gender !== null || telehealthFilter.language !== null;
  useLocationCheck();
  useViewEvent(AnalyticEventName.AmwellViewProviderSelection);

  if (loading) return <ScreenSpinner />;
  if (!providers) return <ErrorMessage onPress={reload} />;
  if (providers.length === 0) return isFiltered ? <NoProvidersForFilter /> : <NoProvidersInArea />;

  return (
    <RootView
      edges={['left', 'right', 'bottom']}
      refreshControl={<WuiRefreshControl refreshing={false} onRefresh={reload} />}
    >
      <Flex gap={4}>
        <Alert>
          <Text variant="body2">{t('adultsOnly')}</Text>
        </Alert>
        {offersFirstAvailable && !isFiltered && <FirstAvailableCard />}
        <Flex flexDirection="row" alignItems="center" gap={3}>
          <Icon name="check-circle" size={24} color="textGreen" />
          <Flex flex={1}>
            <Text variant="body2">{t('insuranceAccepted')}</Text>
          </Flex>
          <Button variant="link" title={t('learnMore')} onPress={handleLearnMore} />
        </Flex>
        <Text role="heading" variant="title3" color="textNavyBlue">
          {t('selectProvider')}
        </Text>
        {providers.map((provider, index) => (
          <Card key={provider.sourceId}>
            <ProviderListItem
              {...providerCardProps(provider)}
              subtitle={
                <TelehealthProviderStatus
                  visibility={provider.availability}
                  count={provider.waitingRoomCount}
                />
              }
              onPress={() => handlePressProviderDetail(provider.sourceId, index)}
            />
          </Card>
        ))}
      </Flex>
    </RootView>
  );
};
