import type { ApolloCache } from '@apollo/client';
import { demographicsQuery } from '../../../queries/patient.serviceLayer';
import type {
  ReplyToMessageMutationVariables,
  SendNewMessageMutationVariables,
} from '../../../queries/serviceLayer.generated';
import { messagesPage, serviceLayerMessagesQuery } from '../messages.serviceLayer';
import { messageThreadByIdQuery, providerFragment } from './threads.serviceLayer';
import { type Message, providerOf } from './UnifiedMessage';

/* These write the patient's changes to the cache, so that they show without a refetch. */

type Provider = ReturnType<typeof providerOf>;
type Identity = { documentId: number | null; documentType?: Message['documentType'] };

interface MessageCache {
  cache: ApolloCache;
  includeTestResults: boolean;
}

const isSame = (one: Identity) => (other: Identity) =>
  one.documentId === other.documentId && (one.documentType ?? null) === (other.documentType ?? null);

const windowQuery = (includeTestResults: boolean) => ({
  query: serviceLayerMessagesQuery,
  variables: { ...messagesPage, includeTestResults },
});

export const getMessagesFromCache = ({ cache, includeTestResults }: MessageCache) =>
  cache.readQuery(windowQuery(includeTestResults))?.patient?.messages?.items;

const getDemographicsFromCache = (cache: ApolloCache) =>
  cache.readQuery({ query: demographicsQuery })?.patient?.demographics;

/** Skips a list that was never fetched: a partial one would look like the whole inbox. */
const updateMessagesCache = (
  { cache, includeTestResults }: MessageCache,
  change: (items: Message[]) => Message[],
) =>
  cache.updateQuery(windowQuery(includeTestResults), cached => {
    const window = cached?.patient?.messages;
    if (!window?.items) return undefined;
    const items = change(window.items);
    const totalCount = (window.totalCount ?? 0) + items.length - window.items.length;
    return { patient: { ...cached?.patient, messages: { ...window, items, totalCount } } };
  });

const messenger = (displayName: string, provider: Provider) => ({
  __typename: 'Messenger',
  displayName,
  providerId: provider?.providerId ?? null,
  provider,
});

const createMessageThread = (text: string, provider: Provider) => ({
  __typename: 'MessageThread',
  text,
  timestamp: Math.floor(Date.now() / 1000),
  unread: false,
  isReply: true,
  sender: messenger('You', null),
  recipient: messenger(provider?.displayName || 'Provider', provider),
});

/** A thread recognises the patient's own entries by their full name. */
const createThreadDetailMessage = (cache: ApolloCache, text: string, provider: Provider) => {
  const patient = getDemographicsFromCache(cache);
  const sender = messenger(`${patient?.firstName ?? ''} ${patient?.lastName ?? ''}`, null);
  return { ...createMessageThread(text, provider), sender };
};

const getProviderFromCache = (cache: ApolloCache, providerId?: number | null): Provider => {
  if (!providerId) return null;
  const placeholder = { __typename: 'Provider', providerId, displayName: 'Provider', imageUrl: null };
  return {
    ...placeholder,
    ...cache.readFragment({
      id: cache.identify(placeholder),
      fragment: providerFragment,
      returnPartialData: true,
    }),
  };
};

export const updateMessageReadStatus = (target: MessageCache, read: Identity) =>
  updateMessagesCache(target, items =>
    items.map(item =>
      isSame(read)(item)
        ? {
            ...item,
            messageThreads: item.messageThreads?.map(entry => ({ ...entry, unread: false })) ?? null,
          }
        : item,
    ),
  );

/** How many times the cached thread contains this text. */
export const countInThread = (
  cache: ApolloCache,
  { messageThreadId, text }: ReplyToMessageMutationVariables,
) =>
  cache
    .readQuery({ query: messageThreadByIdQuery, variables: { messageThreadId } })
    ?.patient?.messageByThreadId?.messageList?.filter(entry => entry.text?.trim() === text.trim()).length ??
  0;

const updateMessageThreadDetailCache = (
  cache: ApolloCache,
  messageThreadId: number,
  text: string,
  provider: Provider,
) =>
  cache.updateQuery({ query: messageThreadByIdQuery, variables: { messageThreadId } }, cached => {
    const thread = cached?.patient?.messageByThreadId;
    if (!thread) return undefined;
    const messageList = [createThreadDetailMessage(cache, text, provider), ...(thread.messageList ?? [])];
    return { patient: { ...cached.patient, messageByThreadId: { ...thread, messageList } } };
  });

/** `countBefore` is `countInThread` from before the send: a fetch since then may have brought the reply already. */
export const writeReply = (
  target: MessageCache,
  reply: ReplyToMessageMutationVariables,
  countBefore: number,
) => {
  const { messageThreadId, text } = reply;
  const isThread = isSame({ documentId: messageThreadId });
  const listed = getMessagesFromCache(target)?.find(isThread);
  const provider = listed?.messageThreads?.map(providerOf).find(Boolean) ?? null;
  const thread = listed ?? {
    __typename: 'Message',
    subject: '',
    messageType: '',
    documentId: messageThreadId,
    documentType: null,
  };

  updateMessagesCache(target, items => [
    { ...thread, messageThreads: [createMessageThread(text, provider)] },
    ...items.filter(item => !isThread(item)),
  ]);
  if (countInThread(target.cache, reply) <= countBefore)
    updateMessageThreadDetailCache(target.cache, messageThreadId, text, provider);
};

/** A question about a test result replaces that result's row. */
export const writeNewMessage = (
  target: MessageCache,
  sent: SendNewMessageMutationVariables,
  documentId: number | null,
) => {
  const { subject, messageType, text, providerId, associatedDocument: result } = sent;
  const message = {
    __typename: 'Message',
    subject: subject ?? '',
    documentId,
    documentType: null,
    messageType,
    messageThreads: [createMessageThread(text, getProviderFromCache(target.cache, providerId))],
  };
  const replaced: Identity[] = [
    ...(documentId ? [message] : []),
    ...(result ? [{ ...result, documentId: Number(result.documentId) }] : []),
  ];
  updateMessagesCache(target, items => [message, ...items.filter(item => !replaced.some(isSame(item)))]);
};
