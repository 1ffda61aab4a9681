import { AmwellMessagingModule } from '@wren/device';
import { useOnReturn, useRequest } from '@wren/mobile-ui';
import { useEffect, useMemo, useRef, useState } from 'react';
import type { AmwellEntry } from '../records/UnifiedMessage';
import { useAmwellUnreadMessages } from '../useAmwellUnreadMessages';

const FOLDER_SIZE = 1000;

const readFolders = async (): Promise<AmwellEntry[]> => {
  try {
    const [inbox, sent] = await Promise.all([
      AmwellMessagingModule.getInboxFolder(0, FOLDER_SIZE),
      AmwellMessagingModule.getSentFolder(0, FOLDER_SIZE),
    ]);
    return [...inbox, ...sent];
  } catch (error) {
    if (!(error as Partial<Error> | undefined)?.message) console.log('Error fetching messages');
    throw error;
  }
};

/** The telehealth vendor's inbox and sent folders. After a failure, `errorMessage` says why they may be outdated. */
export const useAmwellMessages = () => {
  const { data, error, refetch } = useRequest(readFolders);
  const [openedHashes, setOpenedHashes] = useState<unknown[]>([]);
  const { unreadMessageCount, hasAnswered } = useAmwellUnreadMessages(false);
  const unreadCount = hasAnswered ? unreadMessageCount : -1;
  const lastUnreadCount = useRef(unreadCount);

  // The tab's dot must not announce a message that the list lacks. The first count also comes after a sign-in that took
  // longer than the folders wait for it.
  useEffect(() => {
    if (unreadCount > lastUnreadCount.current) void refetch();
    lastUnreadCount.current = unreadCount;
  }, [unreadCount, refetch]);

  useOnReturn(refetch);

  useEffect(() => {
    // The vendor marks a message as read when its details are fetched.
    const subscription = AmwellMessagingModule.addListener(
      'AmwellMessagingInboxMessageDetailsLoaded',
      ({ hash }) => setOpenedHashes(opened => [...opened, hash]),
    );
    return () => subscription.remove();
  }, []);

  const messages = useMemo(
    () =>
      (data ?? []).map(entry =>
        'isUnread' in entry && openedHashes.includes(entry.hash) ? { ...entry, isUnread: false } : entry,
      ),
    [data, openedHashes],
  );

  return { messages, errorMessage: (error as Partial<Error> | undefined)?.message, refetch };
};
