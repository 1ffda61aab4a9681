import type { ApolloCache } from '@apollo/client';
import type { Outdates } from '../../../client/outdatedAnswers';
import { useApp } from '../../../contract';
import { useGraphQLMutation } from '../../../queries';
import { isAnswerLost } from '../../../queries/errorCode';
import { refetchOnScreen } from '../../../queries/refetchOnScreen';
import type {
  MarkMessageAsReadMutationVariables,
  ReplyToMessageMutationVariables,
  SendNewMessageMutationVariables,
} from '../../../queries/serviceLayer.generated';
import { countInThread, writeNewMessage, writeReply } from './cacheWriters';
import { findNewMessage, findReply } from './findSent';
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

const optimisticResponse = {
  messaging: { __typename: 'MessagingMutations', markRead: { __typename: 'Success', success: true } },
};

/** Optimistically marks the row as read, and rolls back if the service doesn't confirm. */
export const useMarkMessageAsRead = (variables: MarkMessageAsReadMutationVariables) => {
  const threadList = useThreadList();
  const [mutate] = useGraphQLMutation(markMessageAsReadMutation, { context });
  return () =>
    mutate({
      variables,
      optimisticResponse,
      update: (cache, { data }) => {
        if (!data?.messaging?.markRead?.success) return;
        markThreadAsRead(threadList(cache), {
          documentId: variables.messageThreadId,
          documentType: variables.documentType,
        });
      },
    });
};

/** Resolves with whether the service accepted the reply. */
export const useReplyToMessage = () => {
  const threadList = useThreadList();
  const [mutate, { client }] = useGraphQLMutation(replyToMessageMutation, { context });
  return async (variables: ReplyToMessageMutationVariables) => {
    const countBefore = countInThread(client.cache, variables);
    const { data, error } = await mutate({
      variables,
      update: (cache, { data }) => {
        if (data?.messaging?.replyToMessage?.success) writeReply(threadList(cache), variables, countBefore);
      },
    });
    if (isAnswerLost(error) && (await findReply(client, variables, countBefore))) {
      writeReply(threadList(client.cache), variables, countBefore);
      return true;
    }
    return data?.messaging?.replyToMessage?.success === true;
  };
};

/** Resolves with whether the service accepted the message. */
export const useSendNewMessage = () => {
  const threadList = useThreadList();
  const [mutate, { client }] = useGraphQLMutation(sendNewMessageMutation, { context });
  return async (variables: SendNewMessageMutationVariables) => {
    const threadsBefore = readThreads(threadList(client.cache));
    const { data, error } = await mutate({
      variables,
      update: (cache, { data }) => {
        const sent = data?.messaging?.sendNewMessage;
        if (sent?.success) writeNewMessage(threadList(cache), variables, sent.documentId);
      },
    });
    if (isAnswerLost(error))
      return findNewMessage(client, threadList(client.cache), variables, threadsBefore);
    const isSent = data?.messaging?.sendNewMessage?.success === true;
    // A patient's first message creates their mailbox, so there was no list to add it to.
    if (isSent && !readThreads(threadList(client.cache))) refetchOnScreen(client, ['MESSAGES']);
    return isSent;
  };
};
