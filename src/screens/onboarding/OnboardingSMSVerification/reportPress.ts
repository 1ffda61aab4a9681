import { AnalyticsSource, AnalyticsUserFlow } from '#/core/analytics/interactionEvents';
import { pressReporter } from '#/core/analytics/pressReporter';

export const reportPress = pressReporter(
  AnalyticsUserFlow.ONBOARDING_NEW,
  AnalyticsSource.ONBOARDING_SMS_VERIFICATION,
);
