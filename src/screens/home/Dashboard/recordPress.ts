import { interactionAnalytics } from '@wren/device';
import {
  AnalyticsEvent,
  AnalyticsSource,
  AnalyticsUserFlow,
} from '../../../core/analytics/interactionEvents';

export const recordPress = (button_name: string, button_description?: string) =>
  void interactionAnalytics.logEvent(AnalyticsEvent.BUTTON_CLICK, {
    user_flow: AnalyticsUserFlow.HOME,
    source: AnalyticsSource.HOME,
    button_name,
    ...(button_description && { button_description }),
  });
