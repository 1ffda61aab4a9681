import { AmwellMessagingModule, type AWSDKSentMessageDetails } from '@wren/device';
import { useEffect, useState } from 'react';
import type { AmwellEntry } from '../records/UnifiedMessage';
import { useAmwellUnreadMessages } from '../useAmwellUnreadMessages';

/** A vendor message's details arrive as an event, which may be a late one for another message. */
export const useAmwellMessageDetail = (entry: AmwellEntry) => {
  const { decrementLocalUnreadCount } = useAmwellUnreadMessages(false);
  const [messageDetails, setMessageDetails] = useState<AWSDKSentMessageDetails>();
  const [hasFailed, setHasFailed] = useState(false);
  const { hash } = entry;
  const isInbox = 'senderName' in entry;
  const isUnread = 'isUnread' in entry && entry.isUnread;

  useEffect(() => {
    let countsAsUnread = isUnread;
    let isClosed = false;
    const event = isInbox
      ? 'AmwellMessagingInboxMessageDetailsLoaded'
      : 'AmwellMessagingSentMessageDetailsLoaded';
    const subscription = AmwellMessagingModule.addListener(event, details => {
      if (details.hash && details.hash !== hash) return;
      if (countsAsUnread && details.hash) {
        countsAsUnread = false;
        decrementLocalUnreadCount();
        if (isClosed) subscription.remove();
      }
      // Without a subject it can still be read.
      const isComplete = Boolean(details.hash && details.messageBody && details.attachments);
      setHasFailed(!isComplete);
      if (isComplete) setMessageDetails(details);
    });
    const request = isInbox
      ? AmwellMessagingModule.getInboxMessageDetails
      : AmwellMessagingModule.getSentMessageDetails;
    request(hash).catch(() => setHasFailed(true));
    return () => {
      isClosed = true;
      // The message becomes read once its details arrive, also for a patient who has gone back by then.
      if (!countsAsUnread) subscription.remove();
    };
  }, [hash, isInbox, isUnread, decrementLocalUnreadCount]);

  return {
    messageDetails,
    errorMessage: hasFailed ? `Error fetching Amwell message details for message: ${hash}` : undefined,
  };
};
