import { useCallback } from 'react';
import { useApp, useAppActions } from '../contract';
import type {
  AnalyticEventName,
  BillingEventName,
  BottomNavBarEventName,
  ProviderNoteEventName,
  SharedMessagingEventName,
} from './vocabulary';

type EventName =
  | AnalyticEventName
  | BillingEventName
  | BottomNavBarEventName
  | ProviderNoteEventName
  | SharedMessagingEventName;

/** Records an event through the host, tagged as coming from the package. */
export const useAnalytics = () => {
  const { appContext } = useApp();
  const { recordEvent } = useAppActions();
  return useCallback(
    (name: EventName, segmentation: Record<string, string> = {}) =>
      recordEvent(name, JSON.stringify({ ...segmentation, appBrand: appContext, sharedModule: 'true' })),
    [appContext, recordEvent],
  );
};
