import type { ApolloCache } from '@apollo/client';
import { isAnswerLost } from '@wren/device';
import { sendOnce } from '@wren/mobile-ui';
import type { Outdates } from '../../../client/outdatedAnswers';
import { useApp } from '../../../contract';
import { useGraphQLMutation } from '../../../queries';
import { refetchOnScreen } from '../../../queries/refetchOnScreen';
import type {
  MarkMessageAsReadMutationVariables,
  ReplyToMessageMutationVariables,
  SendNewMessageMutationVariables,
} from '../../../queries/serviceLayer.generated';
import { countInThread, countOthersInThread, writeNewMessage, writeReply } from './cacheWriters';
import { findNewMessage, findReply, readThreadsBefore } from './findSent';
import { markThreadAsRead, readThreads } from './threadList';
import {
  markMessageAsReadMutation,
  replyToMessageMutation,
  sendNewMessageMutation,
} from './threads.serviceLayer';

const context: Outdates = { outdates: ['MESSAGES', 'MESSAGE_THREAD_BY_ID'] };

const useThreadList = () => {
  const includeTestResults = Boolean(useApp().isMessagingTestResultsEnabled);
  return (cache: ApolloCache) => ({ cache, includeTestResults });
};

/**
 * Marks the row as read at once. Not by an optimistic response: until the service answers, that would cover whatever
 * else changes in the list.
 */
export const useMarkMessageAsRead = (variables: MarkMessageAsReadMutationVariables) => {
  const threadList = useThreadList();
  const [mutate, { client }] = useGraphQLMutation(markMessageAsReadMutation, { context });
  const markRow = () =>
    markThreadAsRead(threadList(client.cache), {
      documentId: variables.messageThreadId,
      documentType: variables.documentType,
    });
  return async () => {
    markRow();
    const { data } = await mutate({ variables });
    // A refresh may have brought the thread as unread meanwhile.
    if (data?.messaging?.markRead?.success) markRow();
    else refetchOnScreen(client, ['MESSAGES']);
  };
};

/** Resolves with whether the service accepted the reply. Rejects if that isn't known. */
export const useReplyToMessage = () => {
  const threadList = useThreadList();
  const [mutate, { client }] = useGraphQLMutation(replyToMessageMutation, { context });
  return (variables: ReplyToMessageMutationVariables) =>
    // The same words are a new reply only once somebody has written something else.
    sendOnce(JSON.stringify([variables, countOthersInThread(client.cache, variables)]), {
      readBefore: () => countInThread(client.cache, variables),
      send: async (countBefore = 0) => {
        const { data, error } = await mutate({
          variables,
          update: (cache, { data }) => {
            if (data?.messaging?.replyToMessage?.success)
              writeReply(threadList(cache), variables, countBefore);
          },
        });
        if (isAnswerLost(error)) throw error;
        return data?.messaging?.replyToMessage?.success === true;
      },
      find: async (countBefore = 0) => {
        const isFound = await findReply(client, variables, countBefore);
        if (isFound) writeReply(threadList(client.cache), variables, countBefore);
        return isFound;
      },
    });
};

/** Resolves with whether the service accepted the message. Rejects if that isn't known. */
export const useSendNewMessage = () => {
  const threadList = useThreadList();
  const [mutate, { client }] = useGraphQLMutation(sendNewMessageMutation, { context });
  return (variables: SendNewMessageMutationVariables) =>
    sendOnce(JSON.stringify(variables), {
      readBefore: () => readThreadsBefore(client, threadList(client.cache)),
      send: async () => {
        const { data, error } = await mutate({
          variables,
          update: (cache, { data }) => {
            const sent = data?.messaging?.sendNewMessage;
            if (sent?.success) writeNewMessage(threadList(cache), variables, sent.documentId);
          },
        });
        if (isAnswerLost(error)) throw error;
        const sent = data?.messaging?.sendNewMessage;
        if (!sent?.success) return false;
        // A patient's first message creates their mailbox, so there was no list to add it to. One that was added without
        // an id can't be opened.
        const isListed = sent.documentId && readThreads(threadList(client.cache));
        if (!isListed) refetchOnScreen(client, ['MESSAGES']);
        return true;
      },
      find: before => findNewMessage(client, threadList(client.cache), variables, before),
    });
};
