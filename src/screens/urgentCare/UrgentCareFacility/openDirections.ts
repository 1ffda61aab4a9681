import { interactionAnalytics, mapApps } from '@wren/device';
import {
  AnalyticsEvent,
  AnalyticsSource,
  AnalyticsUserFlow,
} from '../../../core/analytics/interactionEvents';
import type { Facility } from '../../../core/facilities/facility.host';
import { addressLine } from './addressLine';

/** Shows the centre in a map app. */
export const openDirections = ({ id, facilityNameLong, address, coordinates }: Facility) => {
  void interactionAnalytics.logEvent(AnalyticsEvent.BUTTON_CLICK, {
    user_flow: AnalyticsUserFlow.FIND_ORIOLE,
    source: AnalyticsSource.URGENT_CARE_FACILITY_DETAILS,
    button_name: 'Get directions in maps',
    facility_id: id,
  });
  void mapApps.openPlace({
    name: facilityNameLong ?? '',
    address: addressLine(address),
    latitude: coordinates?.lat,
    longitude: coordinates?.lng,
  });
};
