import type { ApolloCache } from '@apollo/client';
import { messagesPage, serviceLayerMessagesQuery } from '../messages.serviceLayer';
import { type Message, providerOf } from './UnifiedMessage';

/* The thread list as the cache has it: the query's result, kept as one value. */

export interface ThreadList {
  cache: ApolloCache;
  includeTestResults: boolean;
}

/** What tells one row from another: a thread and a test result can share an id. */
type RowId = { documentId: number | null; documentType?: Message['documentType'] };

export const isSame = (one: RowId) => (other: RowId) =>
  one.documentId === other.documentId && (one.documentType ?? null) === (other.documentType ?? null);

export const windowQuery = ({ includeTestResults }: ThreadList) => ({
  query: serviceLayerMessagesQuery,
  variables: { ...messagesPage, includeTestResults },
});

/** Undefined if the list was never fetched. */
export const readThreads = (list: ThreadList) =>
  list.cache.readQuery(windowQuery(list))?.patient?.messages?.items;

/** Skips a list that was never fetched: a partial one would look like the whole inbox. */
const changeThreads = (list: ThreadList, change: (threads: Message[]) => Message[]) =>
  list.cache.updateQuery(windowQuery(list), cached => {
    const window = cached?.patient?.messages;
    if (!window?.items) return undefined;
    const items = change(window.items);
    const totalCount = (window.totalCount ?? 0) + items.length - window.items.length;
    return { patient: { ...cached?.patient, messages: { ...window, items, totalCount } } };
  });

/** Puts a thread first, in place of the given rows. */
export const putFirst = (list: ThreadList, thread: Message, replaced: RowId[]) =>
  changeThreads(list, threads => [thread, ...threads.filter(other => !replaced.some(isSame(other)))]);

export const markThreadAsRead = (list: ThreadList, read: RowId) =>
  changeThreads(list, threads =>
    threads.map(thread =>
      isSame(read)(thread)
        ? {
            ...thread,
            messageThreads: thread.messageThreads?.map(entry => ({ ...entry, unread: false })) ?? null,
          }
        : thread,
    ),
  );

/** A provider who has written to the patient, or been written to. */
export const findProvider = (list: ThreadList, providerId: number) =>
  readThreads(list)
    ?.flatMap(({ messageThreads }) => messageThreads ?? [])
    .map(providerOf)
    .find(provider => provider?.providerId === providerId);
