import { useTranslation } from 'react-i18next';
import { appointmentsNoResults } from '#/asset/img/index.generated';
import { Flex } from '#/components/base';
import { EmptyStateCta } from '#/components/partial/EmptyStateCta';
import type { SearchVariables } from '#/core/booking/availabilitySearch';
import { SINGLE_PROVIDER_FILTER } from '#/core/booking/filters';
import { jump } from '#/core/routing';
import { type ReportPress, SmallNotice, VirtualCareAlternative, WindowText } from './notices';

interface NoResultsProps {
  variables: SearchVariables;
  isSingleProvider: boolean;
  reportPress: ReportPress;
}

/** What the list shows when the search succeeded and found nothing. */
export const NoResults = ({ variables, isSingleProvider, reportPress }: NoResultsProps) => {
  const { t } = useTranslation('partial-ProviderAvailabilitiesList');
  const { minStartDate, querySelectedCalendarIds } = variables;

  const openFilter = () => {
    reportPress('Update your filters');
    jump('ProviderFilter', isSingleProvider ? SINGLE_PROVIDER_FILTER : undefined);
  };

  if (!isSingleProvider && querySelectedCalendarIds) {
    return (
      <>
        <SmallNotice
          title={t('noResults.multipleProviders.small.title')}
          subtitle={
            <WindowText i18nKey="noResults.multipleProviders.small.subtitle" minStartDate={minStartDate} />
          }
          ctaText={t('noResults.multipleProviders.small.cta')}
          onPressCta={openFilter}
        />
        <VirtualCareAlternative reportPress={reportPress} />
      </>
    );
  }

  const providers = isSingleProvider ? 'singleProvider' : 'multipleProviders';
  return (
    <Flex justifyContent="center" style={{ flexGrow: 1 }}>
      <EmptyStateCta
        imageSource={appointmentsNoResults}
        title={t(`noResults.${providers}.large.title`)}
        subtitle={
          isSingleProvider ? (
            <WindowText i18nKey="noResults.singleProvider.large.subtitle" minStartDate={minStartDate} />
          ) : (
            t('noResults.multipleProviders.large.subtitle')
          )
        }
        ctaText={t(`noResults.${providers}.large.cta`)}
        onPressCta={openFilter}
      />
      <VirtualCareAlternative reportPress={reportPress} />
    </Flex>
  );
};
