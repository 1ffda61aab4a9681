import { productAnalytics, type Segments } from '@wren/device';

/** An event counts even when its segments can't be read. */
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
