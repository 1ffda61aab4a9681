import { interactionAnalytics } from '@wren/device';
import { AnalyticsEvent, type AnalyticsSource, type AnalyticsUserFlow } from './interactionEvents';

/** Makes what a screen tells of its presses: the button's fixed English name, whatever it reads. */
export const pressReporter =
  (user_flow: AnalyticsUserFlow, source: AnalyticsSource) =>
  (button_name: string, button_description?: string) =>
    void interactionAnalytics.logEvent(AnalyticsEvent.BUTTON_CLICK, {
      user_flow,
      source,
      button_name,
      ...(button_description && { button_description }),
    });
