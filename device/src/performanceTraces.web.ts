import type { PerformanceTraces } from './analytics.types';

/** In a browser traces go to the performance timeline, which the developer tools show. */
export const performanceTraces: PerformanceTraces = {
  start: name => void performance.mark(name),
  stop(name) {
    if (!performance.getEntriesByName(name, 'mark').length) return;
    performance.measure(name, name);
    performance.clearMarks(name);
  },
};
