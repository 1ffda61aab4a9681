import { AnalyticsSource, AnalyticsUserFlow } from '#/core/analytics/interactionEvents';
import { pressReporter } from '#/core/analytics/pressReporter';

export const reportPress = pressReporter(AnalyticsUserFlow.HOME, AnalyticsSource.HOME);
