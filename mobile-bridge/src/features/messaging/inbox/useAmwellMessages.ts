import { AmwellMessagingModule } from '@wren/device';
import { useCallback, useEffect, useRef, useState } from 'react';
import type { AmwellEntry } from '../records/UnifiedMessage';

const FOLDER_SIZE = 1000;

/**
 * The telehealth vendor's inbox and sent folders. On a failure both are empty, and `errorMessage` says why.
 */
export const useAmwellMessages = () => {
  const [folders, setFolders] = useState<{ messages: AmwellEntry[]; errorMessage?: string }>({
    messages: [],
  });
  const latestFetch = useRef(0);

  const refetch = useCallback(async () => {
    const thisFetch = ++latestFetch.current;
    const fetched = await Promise.all([
      AmwellMessagingModule.getInboxFolder(0, FOLDER_SIZE),
      AmwellMessagingModule.getSentFolder(0, FOLDER_SIZE),
    ]).then(
      ([inbox, sent]) => ({ messages: [...inbox, ...sent] }),
      (error?: Partial<Error>) => {
        if (!error?.message) console.log('Error fetching messages');
        return { messages: [], errorMessage: error?.message };
      },
    );
    if (thisFetch === latestFetch.current) setFolders(fetched);
  }, []);

  useEffect(() => {
    void refetch();
  }, [refetch]);

  useEffect(() => {
    // The vendor marks a message as read when its details are fetched.
    const subscription = AmwellMessagingModule.addListener(
      'AmwellMessagingInboxMessageDetailsLoaded',
      ({ hash }) =>
        setFolders(held => ({
          ...held,
          messages: held.messages.map(entry =>
            entry.hash === hash && 'isUnread' in entry ? { ...entry, isUnread: false } : entry,
          ),
        })),
    );
    return () => subscription.remove();
  }, []);

  return { ...folders, refetch };
};
