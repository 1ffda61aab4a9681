import type { ApolloCache, ApolloClient } from '@apollo/client';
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

const useThreadList = () => {
  const includeTestResults = Boolean(useApp().isMessagingTestResultsEnabled);
  return (cache: ApolloCache) => ({ cache, includeTestResults });
};

const optimisticResponse = {
  messaging: { __typename: 'MessagingMutations', markRead: { __typename: 'Success', success: true } },
};

/** A fetch that is still in flight may have been served before the change, and would undo it on the screen. */
const repeatFetches = (client: ApolloClient) => {
  for (const query of client.getObservableQueries()) {
    const isAffected = ['MESSAGES', 'MESSAGE_THREAD_BY_ID'].includes(query.queryName ?? '');
    if (!isAffected || !query.getCurrentResult().loading) continue;
    // Apollo merges the first refetch with the request in flight.
    query
      .refetch()
      .then(() => query.refetch())
      .catch(() => {});
  }
};

/** Optimistically marks the row as read, and rolls back if the service doesn't confirm. */
export const useMarkMessageAsRead = (variables: MarkMessageAsReadMutationVariables) => {
  const threadList = useThreadList();
  const [mutate, { client }] = useGraphQLMutation(markMessageAsReadMutation);
  return async () => {
    const { data } = await mutate({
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
    if (data?.messaging?.markRead?.success) repeatFetches(client);
  };
};

/** Resolves with whether the service accepted the reply. */
export const useReplyToMessage = () => {
  const threadList = useThreadList();
  const [mutate, { client }] = useGraphQLMutation(replyToMessageMutation);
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
    const isSent = data?.messaging?.replyToMessage?.success === true;
    if (isSent) repeatFetches(client);
    return isSent;
  };
};

/** Resolves with whether the service accepted the message. */
export const useSendNewMessage = () => {
  const threadList = useThreadList();
  const [mutate, { client }] = useGraphQLMutation(sendNewMessageMutation);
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
    if (isSent) repeatFetches(client);
    // A patient's first message creates their mailbox, so there was no list to add it to.
    if (isSent && !readThreads(threadList(client.cache))) refetchOnScreen(client, ['MESSAGES']);
    return isSent;
  };
};
