import { useCallback } from 'react';
import { AnalyticSegmentSource, SharedMessagingEventName, useAnalytics } from '../../analytics';

/** Records an event with the source that messaging's carry unless they name another. */
export const useMessagingEvent = () => {
  const recordEvent = useAnalytics();
  return useCallback(
    (name: keyof typeof SharedMessagingEventName, segments?: Record<string, string>) =>
      recordEvent(SharedMessagingEventName[name], {
        source: AnalyticSegmentSource.sharedMessaging,
        ...segments,
      }),
    [recordEvent],
  );
};
