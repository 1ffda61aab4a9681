import { AnalyticsSource, AnalyticsUserFlow } from '#/core/analytics/interactionEvents';
import { pressReporter } from '#/core/analytics/pressReporter';

export const reportPress = pressReporter(AnalyticsUserFlow.MY_ACCOUNT, AnalyticsSource.ACCOUNT_SETTINGS);
