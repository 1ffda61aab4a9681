import { useSelector } from 'react-redux';
import { Flex } from '#/components/base';
import { AnalyticsSource } from '#/core/analytics/interactionEvents';
import { useRouteParams } from '#/core/routing';
import { selectors } from '#/core/store/address';
import { useAvailabilitySearch, useHeaderHeight } from '#/hooks';
import { BookableTimes } from '#/screens/booking/BookableTimes';

/** The open slots of all providers that the questionnaire offers, near the saved address. */
export const ProviderAvailabilitySearch = () => {
  const { flowSessionId } = useRouteParams<'ProviderAvailabilitySearch'>();
  const { variables, geoRadius } = useAvailabilitySearch();
  const { lat, lng } = useSelector(selectors.addressLatLngSelector);
  const headerHeight = useHeaderHeight();
  // An unknown position is stored as 0 and 0.
  const geo = lat || lng ? { radius: geoRadius, lat, lng } : undefined;

  return (
    <Flex flex={1} style={{ paddingTop: headerHeight }}>
      <BookableTimes
        source={AnalyticsSource.PROVIDER_AVAILABILITY_SEARCH}
        variables={{ ...variables, geo }}
        confirmsExit={Boolean(flowSessionId)}
      />
    </Flex>
  );
};
