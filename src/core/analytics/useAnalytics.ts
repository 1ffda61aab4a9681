/*
 * Sends events, their segments encoded as JSON, to one shared Countly service; the hook returns
 * the same function every render.
 */
import type { Segments } from '@wren/device';
import { CountlyAnalyticsService } from './CountlyAnalyticsService';
import type { AnalyticEventName } from './productEvents';

const service = new CountlyAnalyticsService();

export const recordEvent = (name: AnalyticEventName, segments: Partial<Segments>) =>
  service.recordEvent(name, JSON.stringify(segments));

export const useAnalytics = () => recordEvent;
