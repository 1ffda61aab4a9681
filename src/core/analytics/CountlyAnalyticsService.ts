import { productAnalytics, type Segments } from '@wren/device';

/** The event is still recorded if its segments can't be parsed. */
const readSegments = (json: string | undefined): Segments => {
  try {
    return JSON.parse(json ?? '{}') ?? {};
  } catch {
    return {};
  }
};

export class CountlyAnalyticsService {
  startEvent(name: string) {
    productAnalytics.startEvent(name);
  }

  cancelEvent(name: string) {
    productAnalytics.cancelEvent(name);
  }

  endEvent(name: string) {
    productAnalytics.endEvent(name);
  }

  /** Takes the segments as JSON. */
  recordEvent(name: string, segments?: string) {
    productAnalytics.recordEvent(name, readSegments(segments));
  }
}
