import {
  AmwellMessagingModule,
  type AWSDKInboxMessageDetails,
  type AWSDKSentMessageDetails,
} from '@wren/device';
import { useEffect, useState } from 'react';
import type { Mailbox } from '#/core/routing';

export type MessageDetails = AWSDKInboxMessageDetails | AWSDKSentMessageDetails;

const BY_MAILBOX = {
  inbox: { operation: 'getInboxMessageDetails', channel: 'AmwellMessagingInboxMessageDetailsLoaded' },
  sent: { operation: 'getSentMessageDetails', channel: 'AmwellMessagingSentMessageDetailsLoaded' },
} as const;

/** Requests a message's details, which arrive as an event. Neither field is set while loading. */
export const useMessageDetails = (mailbox: Mailbox, hash: string) => {
  const [result, setResult] = useState<{ hash?: string; details?: MessageDetails; error?: Error }>({});

  useEffect(() => {
    const { operation, channel } = BY_MAILBOX[mailbox];
    const subscription = AmwellMessagingModule.addListener(channel, details => {
      // The details of a previously opened message may still arrive.
      if (details.hash === hash) setResult({ hash, details });
    });
    AmwellMessagingModule[operation](hash).catch(error => setResult({ hash, error }));
    return () => subscription.remove();
  }, [mailbox, hash]);

  return result.hash === hash ? result : {};
};
