import { OrioleAppointments } from '@wren/mobile-bridge';
import { useTranslation } from 'react-i18next';
import { Button, Flex, RootView, Spinner, Text } from '../../../components/base';
import { useQueryFacility } from '../../../core/facilities/facility.host';
import { useRouteParams } from '../../../core/routing';
import { addressLine } from './addressLine';
import { openDirections } from './openDirections';
import { useSchedulingParams } from './useSchedulingParams';

/** Stands in for the page of an urgent-care centre: its next open times, and the way to it. */
export const UrgentCareFacility = () => {
  const { t } = useTranslation('screen-UrgentCareFacility');
  const params = useRouteParams<'UrgentCareFacility'>();
  const { data, loading } = useQueryFacility(String(params.id));
  const facility = data?.facility;
  const bridgeParams = useSchedulingParams(facility);

  if (!facility) {
    return <RootView>{loading ? <Spinner /> : <Text role="alert">{t('errorDescription')}</Text>}</RootView>;
  }
  return (
    <RootView>
      <Flex gap={4}>
        <Text variant="title1" role="heading">
          {facility.facilityNameLong}
        </Text>
        <Text color="textSecondary">{addressLine(facility.address)}</Text>
        <Button variant="secondary" onPress={() => openDirections(facility)}>
          {t('button.getDirections')}
        </Button>
        {bridgeParams && <OrioleAppointments bridgeParams={bridgeParams} />}
      </Flex>
    </RootView>
  );
};
