import { whenWritten } from '@wren/mobile-ui';
import { useRef, useState } from 'react';
import type { Mailbox } from '#/core/routing';
import { folderSubject } from '#/screens/mailbox/folderSubject';
import { type FolderEntry, readFolder } from '#/screens/mailbox/readFolder';

const PAGE_SIZE = 10;

interface Folder {
  messages?: FolderEntry[];
  nextPage?: number;
  /** Which kind of load is in progress. */
  loading?: 'first' | 'refresh' | 'more';
  error?: Error;
}

/** A message that arrived between two requests pushes one that is already shown onto the next page. */
const append = (shown: FolderEntry[], page: FolderEntry[]) => [
  ...shown,
  ...page.filter(entry => !shown.some(({ hash }) => hash === entry.hash)),
];

/** One paginated folder. Nothing loads until `reload` is called. */
export const useFolder = (mailbox: Mailbox) => {
  const [folder, setFolder] = useState<Folder>({});
  const latestRequest = useRef(0);

  const readPage = async (page: number) => {
    await whenWritten(folderSubject(mailbox));
    return readFolder(mailbox, page * PAGE_SIZE, PAGE_SIZE);
  };

  const getMessagesPage = async (page: number, loading: Folder['loading']) => {
    const request = ++latestRequest.current;
    setFolder(current => ({ ...current, loading }));
    try {
      const entries = await readPage(page);
      if (request !== latestRequest.current) return;
      setFolder(({ messages = [] }) => ({
        messages: page === 0 ? entries : append(messages, entries),
        nextPage: entries.length === PAGE_SIZE ? page + 1 : undefined,
      }));
    } catch (error) {
      if (request === latestRequest.current) setFolder({ error: error as Error });
    }
  };

  const reload = () => getMessagesPage(0, 'first');
  const refresh = () => getMessagesPage(0, 'refresh');
  /** Puts what has arrived on top. The rest stays, also if that fails. */
  const update = async () => {
    const request = latestRequest.current;
    const entries = await readPage(0).catch(() => []);
    if (request === latestRequest.current)
      setFolder(current => ({ ...current, messages: append(entries, current.messages ?? []) }));
  };
  const loadMore = () => {
    if (folder.nextPage && !folder.loading) void getMessagesPage(folder.nextPage, 'more');
  };

  return { ...folder, reload, refresh, update, loadMore };
};
