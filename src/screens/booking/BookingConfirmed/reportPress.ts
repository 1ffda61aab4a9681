/*
 * Ties presses reported after a booking to the visit scheduling flow.
 */
import { AnalyticsSource, AnalyticsUserFlow } from '#/core/analytics/interactionEvents';
import { pressReporter } from '#/core/analytics/pressReporter';

export const reportPress = pressReporter(AnalyticsUserFlow.SCHEDULE_VISIT, AnalyticsSource.BOOKING_CONFIRMED);
