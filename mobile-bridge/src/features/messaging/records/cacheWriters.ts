import type { ApolloCache } from '@apollo/client';
import { demographicsQuery } from '../../../queries/patient.serviceLayer';
import type {
  ReplyToMessageMutationVariables,
  SendNewMessageMutationVariables,
} from '../../../queries/serviceLayer.generated';
import { patientNameOf } from './patientName';
import { findProvider, isSame, putFirst, readThreads, type ThreadList } from './threadList';
import { messageThreadByIdQuery, providerFragment } from './threads.serviceLayer';
import { providerOf } from './UnifiedMessage';

/* These write the patient's messages to the cache, so that they show without a refetch. */

type Provider = ReturnType<typeof providerOf>;

const getDemographicsFromCache = (cache: ApolloCache) =>
  cache.readQuery({ query: demographicsQuery })?.patient?.demographics;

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

const createThreadDetailMessage = (cache: ApolloCache, text: string, provider: Provider) => ({
  ...createMessageThread(text, provider),
  sender: messenger(patientNameOf(getDemographicsFromCache(cache)), null),
});

/** The provider as the thread list or any other query has them. */
const getProviderFromCache = (list: ThreadList, providerId?: number | null): Provider => {
  if (!providerId) return null;
  const { cache } = list;
  const placeholder = { __typename: 'Provider', providerId, displayName: 'Provider', imageUrl: null };
  return {
    ...placeholder,
    ...findProvider(list, providerId),
    ...cache.readFragment({
      id: cache.identify(placeholder),
      fragment: providerFragment,
      returnPartialData: true,
    }),
  };
};

const entriesOfThread = (cache: ApolloCache, messageThreadId: number) =>
  cache.readQuery({ query: messageThreadByIdQuery, variables: { messageThreadId } })?.patient
    ?.messageByThreadId?.messageList ?? [];

/** How many times the cached thread contains this text. */
export const countInThread = (
  cache: ApolloCache,
  { messageThreadId, text }: ReplyToMessageMutationVariables,
) => entriesOfThread(cache, messageThreadId).filter(entry => entry.text?.trim() === text.trim()).length;

/** How many entries of the cached thread say something else. */
export const countOthersInThread = (cache: ApolloCache, reply: ReplyToMessageMutationVariables) =>
  entriesOfThread(cache, reply.messageThreadId).length - countInThread(cache, reply);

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
export const writeReply = (list: ThreadList, reply: ReplyToMessageMutationVariables, countBefore: number) => {
  const { messageThreadId, text } = reply;
  const listed = readThreads(list)?.find(isSame({ documentId: messageThreadId }));
  const provider = listed?.messageThreads?.map(providerOf).find(Boolean) ?? null;
  const thread = listed ?? {
    __typename: 'Message',
    subject: '',
    messageType: '',
    documentId: messageThreadId,
    documentType: null,
  };

  putFirst(list, { ...thread, messageThreads: [createMessageThread(text, provider)] }, [thread]);
  if (countInThread(list.cache, reply) <= countBefore)
    updateMessageThreadDetailCache(list.cache, messageThreadId, text, provider);
};

/** A question about a test result replaces that result's row. */
export const writeNewMessage = (
  list: ThreadList,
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
    messageThreads: [createMessageThread(text, getProviderFromCache(list, providerId))],
  };
  putFirst(list, message, [
    ...(documentId ? [message] : []),
    ...(result ? [{ ...result, documentId: Number(result.documentId) }] : []),
  ]);
};
