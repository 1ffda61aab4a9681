import { mapApps } from '@wren/device';
import { AnalyticsSource, AnalyticsUserFlow } from '../../../core/analytics/interactionEvents';
import { pressReporter } from '../../../core/analytics/pressReporter';
import type { Facility } from '../../../core/facilities/facility.host';
import { addressLine } from './addressLine';

const reportPress = pressReporter(
  AnalyticsUserFlow.FIND_ORIOLE,
  AnalyticsSource.URGENT_CARE_FACILITY_DETAILS,
);

/** Shows the centre in a map app. */
export const openDirections = ({ id, facilityNameLong, address, coordinates }: Facility) => {
  reportPress('Get directions in maps', { facility_id: id });
  void mapApps.openPlace({
    name: facilityNameLong ?? '',
    address: addressLine(address),
    latitude: coordinates?.lat,
    longitude: coordinates?.lng,
  });
};
