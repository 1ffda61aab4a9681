import { interactionAnalytics } from '@wren/device';
import type { Routes } from '../routing';
import { AnalyticsEvent, type AnalyticsSource, type AnalyticsUserFlow } from './interactionEvents';

type Fields = Parameters<typeof interactionAnalytics.logEvent>[1];

/**
 * Returns the function with which a screen reports its presses. It takes the button's fixed English name, and then
 * either a `button_description` or any further fields.
 */
export const pressReporter =
  (user_flow: AnalyticsUserFlow, source: AnalyticsSource | keyof Routes) =>
  (button_name: string, details?: string | Fields) =>
    void interactionAnalytics.logEvent(AnalyticsEvent.BUTTON_CLICK, {
      user_flow,
      source,
      button_name,
      ...(details && (typeof details === 'string' ? { button_description: details } : details)),
    });
