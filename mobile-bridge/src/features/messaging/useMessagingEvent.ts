import { useCallback } from 'react';
import { AnalyticSegmentSource, SharedMessagingEventName, useAnalytics } from '../../analytics';

/** Records an event with messaging's source, unless the caller passes another. */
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
