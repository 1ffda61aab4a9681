import { AmwellMessagingModule } from '@wren/device';
import { useRequest } from '@wren/mobile-ui';
import { useEffect, useMemo, useState } from 'react';
import type { AmwellEntry } from '../records/UnifiedMessage';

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

/**
 * The telehealth vendor's inbox and sent folders. On a failure both are empty, and `errorMessage` says why.
 */
export const useAmwellMessages = () => {
  const { data, error, refetch } = useRequest(readFolders);
  const [openedHashes, setOpenedHashes] = useState<unknown[]>([]);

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
      ((!error && data) || []).map(entry =>
        'isUnread' in entry && openedHashes.includes(entry.hash) ? { ...entry, isUnread: false } : entry,
      ),
    [data, error, openedHashes],
  );

  return { messages, errorMessage: (error as Partial<Error> | undefined)?.message, refetch };
};
