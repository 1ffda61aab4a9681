import type { PerformanceTraces } from './analytics.types';

/** A browser keeps them in its own timeline, where its developer tools show them. */
export const performanceTraces: PerformanceTraces = {
  start: name => void performance.mark(name),
  stop(name) {
    if (!performance.getEntriesByName(name, 'mark').length) return;
    performance.measure(name, name);
    performance.clearMarks(name);
  },
};
