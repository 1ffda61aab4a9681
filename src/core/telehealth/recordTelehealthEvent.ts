import type { Segments } from '@wren/device';
import { type AnalyticEventName, AnalyticSegmentSource, APP_BRAND } from '#/core/analytics/productEvents';
import { recordEvent } from '#/core/analytics/useAnalytics';

/** Records a Countly event with the segments common to virtual care. */
export const recordTelehealthEvent = (name: AnalyticEventName, segments?: Segments) =>
  recordEvent(name, { source: AnalyticSegmentSource.N_A, appBrand: APP_BRAND, ...segments });
