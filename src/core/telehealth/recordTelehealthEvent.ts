import type { Segments } from '@wren/device';
import { type AnalyticEventName, AnalyticSegmentSource, APP_BRAND } from '../analytics/productEvents';
import { recordEvent } from '../analytics/useAnalytics';

/** Sends a Countly event with the segments that all of virtual care's carry. */
export const recordTelehealthEvent = (name: AnalyticEventName, segments?: Segments) =>
  recordEvent(name, { source: AnalyticSegmentSource.N_A, appBrand: APP_BRAND, ...segments });
