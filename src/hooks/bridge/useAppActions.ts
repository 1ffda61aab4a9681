/*
 * Connects the feature package's callbacks to this app's crash log, performance traces, analytics
 * and navigation. The object is created once per mounted caller and stays the same between
 * renders, which lets it remember the traces it has started.
 */
import { crashLog, performanceTraces } from '@wren/device';
import type { AppActions } from '@wren/mobile-bridge';
import { useState } from 'react';
import { CountlyAnalyticsService } from '#/core/analytics/CountlyAnalyticsService';
import { jumpUnchecked } from '#/core/routing';

const analytics = new CountlyAnalyticsService();

const createAppActions = (): AppActions => {
  // Names started here and not yet stopped. `delete` returns true only for a name in the set, so a
  // stop without a start, or a second stop, never reaches `performanceTraces`.
  const traces = new Set<string>();

  return {
    nonFatalReporting: message => crashLog.log(message),
    startManualTracking(name) {
      traces.add(name);
      performanceTraces.start(name);
    },
    stopManualTracking(name) {
      if (traces.delete(name)) performanceTraces.stop(name);
    },
    startEvent: name => analytics.startEvent(name),
    cancelEvent: name => analytics.cancelEvent(name),
    endEvent: name => analytics.endEvent(name),
    recordEvent: (name, segmentation) => analytics.recordEvent(name, segmentation),
    navigate(request) {
      // The request is JSON text, such as {"destination":"SetAddress","params":{}}. Malformed text
      // throws here, before any navigation.
      const { destination, params } = JSON.parse(request);
      jumpUnchecked(destination, params);
    },
    isLegacyHeaderColorsEnabled: async () => false,
    isRequestProviderNoteEnabled: async () => true,
  };
};

/** The callbacks that the package uses for analytics, errors and navigation in this host. */
export const useAppActions = () => useState(createAppActions)[0];
