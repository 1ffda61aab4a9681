import { interactionAnalytics } from '@wren/device';
import type { Routes } from '#/core/routing';
import { AnalyticsEvent, type AnalyticsSource, type AnalyticsUserFlow } from './interactionEvents';

type Fields = Parameters<typeof interactionAnalytics.logEvent>[1];

export interface PressOrigin {
  user_flow: AnalyticsUserFlow;
  /** The signed-out tabs report their flow as the source too. */
  source: AnalyticsSource | AnalyticsUserFlow | keyof Routes;
}

/**
 * Creates a screen's button-press tracker. It takes the button's fixed English name, then either a
 * `button_description` or extra fields.
 */
export const pressReporter =
  (user_flow: AnalyticsUserFlow, source: PressOrigin['source']) =>
  (button_name: string, details?: string | Fields) =>
    void interactionAnalytics.logEvent(AnalyticsEvent.BUTTON_CLICK, {
      user_flow,
      source,
      button_name,
      ...(details && (typeof details === 'string' ? { button_description: details } : details)),
    });
