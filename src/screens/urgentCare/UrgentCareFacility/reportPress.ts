/*
 * Binds this screen's flow and source, so that callers give only a button name and the centre's
 * id.
 */
import { AnalyticsSource, AnalyticsUserFlow } from '#/core/analytics/interactionEvents';
import { pressReporter } from '#/core/analytics/pressReporter';

const report = pressReporter(AnalyticsUserFlow.FIND_ORIOLE, AnalyticsSource.URGENT_CARE_FACILITY_DETAILS);

export const reportPress = (buttonName: string, facilityId: string) =>
  report(buttonName, { facility_id: facilityId });
