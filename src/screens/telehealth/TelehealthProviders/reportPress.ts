import { AnalyticsUserFlow } from '#/core/analytics/interactionEvents';
import { pressReporter } from '#/core/analytics/pressReporter';

export const reportPress = pressReporter(AnalyticsUserFlow.GET_VIRTUAL_URGENT_CARE, 'TelehealthProviders');
