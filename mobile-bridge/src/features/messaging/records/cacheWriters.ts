import type { ApolloCache } from '@apollo/client';
import { demographicsQuery } from '../../../queries/patient.serviceLayer';
import type {
  ReplyToMessageMutationVariables,
  SendNewMessageMutationVariables,
} from '../../../queries/serviceLayer.generated';
import { serviceLayerMessagesQuery } from '../messages.serviceLayer';
import { messageThreadByIdQuery, providerFragment } from './threads.serviceLayer';
import { type Message, providerOf } from './UnifiedMessage';

/* These write the patient's changes to the cache, so that they show without a refetch. */

type Provider = ReturnType<typeof providerOf>;
type Identity = { documentId: number | null; documentType?: Message['documentType'] };

export interface MessageCache {
  cache: ApolloCache;
  includeTestResults: boolean;
}

const isSame = (one: Identity) => (other: Identity) =>
  one.documentId === other.documentId && (one.documentType ?? null) === (other.documentType ?? null);

/** Skips a list that was never fetched: a partial one would look like the whole inbox. */
const updateMessagesCache = (
  { cache, includeTestResults }: MessageCache,
  change: (items: Message[]) => Message[],
) =>
  cache.updateQuery(
    { query: serviceLayerMessagesQuery, variables: { limit: 1000, offset: 0, includeTestResults } },
    held => {
      const window = held?.patient?.messages;
      if (!window?.items) return undefined;
      const items = change(window.items);
      const totalCount = (window.totalCount ?? 0) + items.length - window.items.length;
      return { patient: { ...held?.patient, messages: { ...window, items, totalCount } } };
    },
  );

const messenger = (displayName: string, provider: Provider) => ({
  __typename: 'Messenger',
  displayName,
  providerId: provider?.providerId ?? null,
  provider,
});

const ownEntry = (text: string, senderName: string, provider: Provider) => ({
  __typename: 'MessageThread',
  text,
  timestamp: Math.floor(Date.now() / 1000),
  unread: false,
  isReply: true,
  sender: messenger(senderName, null),
  recipient: messenger(provider?.displayName || 'Provider', provider),
});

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

export const writeReply = (
  target: MessageCache,
  { messageThreadId, text }: ReplyToMessageMutationVariables,
) => {
  const { cache } = target;
  const isThread = isSame({ documentId: messageThreadId });
  let provider: Provider = null;

  updateMessagesCache(target, items => {
    const unlisted = {
      __typename: 'Message',
      subject: '',
      messageType: '',
      documentId: messageThreadId,
      documentType: null,
    };
    const thread = items.find(isThread);
    provider = thread?.messageThreads?.map(providerOf).find(Boolean) ?? null;
    return [
      { ...(thread ?? unlisted), messageThreads: [ownEntry(text, 'You', provider)] },
      ...items.filter(item => !isThread(item)),
    ];
  });

  const name = cache.readQuery({ query: demographicsQuery })?.patient?.demographics;
  const entry = ownEntry(text, `${name?.firstName ?? ''} ${name?.lastName ?? ''}`, provider);
  cache.updateQuery({ query: messageThreadByIdQuery, variables: { messageThreadId } }, held => {
    const thread = held?.patient?.messageByThreadId;
    if (!thread) return undefined;
    return {
      patient: {
        ...held.patient,
        messageByThreadId: { ...thread, messageList: [entry, ...(thread.messageList ?? [])] },
      },
    };
  });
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
    messageThreads: [ownEntry(text, 'You', getProviderFromCache(target.cache, providerId))],
  };
  const replaced: Identity[] = [
    message,
    ...(result ? [{ ...result, documentId: Number(result.documentId) }] : []),
  ];
  updateMessagesCache(target, items => [message, ...items.filter(item => !replaced.some(isSame(item)))]);
};
