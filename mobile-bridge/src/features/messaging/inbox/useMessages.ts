import { NetworkStatus } from '@apollo/client';
import { resumeSigningIn } from '@wren/device';
import { useEffect, useMemo } from 'react';
import { useApp, useAppActions } from '../../../contract';
import { isNoMailbox } from '../records/findSent';
import { fromAmwell, toUnifiedMessage, type UnifiedMessage } from '../records/UnifiedMessage';
import { useMessagingEvent } from '../useMessagingEvent';
import { useServiceLayerMessage } from '../useServiceLayerMessage';
import { useAmwellMessages } from './useAmwellMessages';

/** The rows of both back ends, newest first. `error` is the service layer's; the vendor's failure is only reported. */
export const useMessages = () => {
  const { nonFatalReporting } = useAppActions();
  const recordEvent = useMessagingEvent();
  const amwell = useAmwellMessages();
  const result = useServiceLayerMessage({
    includeTestResults: Boolean(useApp().isMessagingTestResultsEnabled),
  });
  const error = result.error && !isNoMailbox(result.error) ? result.error : undefined;
  const items = result.data?.patient?.messages?.items;

  const messages = useMemo(
    (): UnifiedMessage[] =>
      [
        ...amwell.messages.map(fromAmwell),
        ...(items ?? []).flatMap(item => toUnifiedMessage(item) ?? []),
      ].sort((one, other) => other.timestamp - one.timestamp),
    [amwell.messages, items],
  );

  useEffect(() => {
    if (!amwell.errorMessage) return;
    nonFatalReporting(`Amwell Messages Error - ${amwell.errorMessage}`);
    recordEvent('errorAmwell', { errorMessage: amwell.errorMessage });
    console.log(
      'Amwell Messages are not expected to work in the wrapper, run it in the kestrel app.',
      amwell.errorMessage,
    );
  }, [amwell.errorMessage, nonFatalReporting, recordEvent]);

  useEffect(() => {
    if (!error) return;
    nonFatalReporting(`ServiceLayer Messages Error - ${error}`);
    recordEvent('errorServiceLayer', { errorMessage: error.message });
    console.log('ServiceLayer Messages Error', error.message);
  }, [error, nonFatalReporting, recordEvent]);

  const refetch = () => {
    // After a start without a network the sign-in to the vendor has given up.
    resumeSigningIn();
    // Its rows follow when they come: the vendor may not answer at all.
    void amwell.refetch();
    return result.refetch();
  };

  // After a failed refetch the messages stay on the screen.
  const stays = Boolean(items && messages.length);

  return {
    messages,
    error: stays ? undefined : error,
    isIncomplete: stays && error !== undefined,
    isLoading: result.loading && !result.data,
    isReady: result.networkStatus === NetworkStatus.ready,
    refetch,
  };
};
