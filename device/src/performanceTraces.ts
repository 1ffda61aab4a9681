/*
 * Records named spans as Firebase performance traces: starting one keeps it in a map under its
 * name, and stopping looks it up there, ends it and forgets it.
 */
import { getPerformance, type PerformanceTrace, trace } from '@react-native-firebase/perf';
import type { PerformanceTraces } from './analytics.types';
import { quietly } from './quietly';

const running = new Map<string, PerformanceTrace>();

export const performanceTraces: PerformanceTraces = {
  start: name =>
    void quietly(() => {
      const started = trace(getPerformance(), name);
      started.start();
      running.set(name, started);
    }),
  stop: name =>
    void quietly(() => {
      running.get(name)?.stop();
      running.delete(name);
    }),
};
