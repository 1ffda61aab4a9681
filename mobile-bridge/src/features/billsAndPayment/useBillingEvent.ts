import { useCallback } from 'react';
import { AnalyticSegmentSource, BillingEventName, useAnalytics } from '../../analytics';

/** Records an event with billing's source. */
export const useBillingEvent = () => {
  const recordEvent = useAnalytics();
  return useCallback(
    (name: keyof typeof BillingEventName, segments?: Record<string, string>) =>
      recordEvent(BillingEventName[name], { source: AnalyticSegmentSource.billing, ...segments }),
    [recordEvent],
  );
};
