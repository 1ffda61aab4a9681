import type { ApolloClient, ErrorLike } from '@apollo/client';
import { withinTime } from '@wren/device';
import { graphQLErrorsOf } from '../../../queries/errorCode';
import type {
  ReplyToMessageMutationVariables,
  SendNewMessageMutationVariables,
} from '../../../queries/serviceLayer.generated';
import { countInThread } from './cacheWriters';
import { isSame, readThreads, type ThreadList, windowQuery } from './threadList';
import { messageThreadByIdQuery } from './threads.serviceLayer';
import type { Message } from './UnifiedMessage';

/*
 * If the response to a sent message is lost, the service may have received it all the same. These functions fetch and
 * look for it. They resolve with nothing if it isn't there, and reject if that can't be told.
 */

/** The error that the service returns for a patient without a mailbox. */
export const isNoMailbox = (error: ErrorLike) =>
  graphQLErrorsOf(error).some(({ extensions }) =>
    String(extensions?.error).includes('The requested ID does not exist'),
  );

const fetchThreads = async (client: ApolloClient, list: ThreadList): Promise<Message[]> => {
  const { data, error } = await client.query({ ...windowQuery(list), fetchPolicy: 'network-only' });
  const threads = data?.patient?.messages?.items;
  if (!threads && !(error && isNoMailbox(error))) throw error ?? new Error('The response has no messages');
  return threads ?? [];
};

const LONGEST_READ = 2000;

/** For `findNewMessage`. Only an inbox that hasn't loaded yet is fetched. */
export const readThreadsBefore = (client: ApolloClient, list: ThreadList) =>
  readThreads(list) ?? withinTime(LONGEST_READ, fetchThreads(client, list)).catch(() => undefined);

/** `countBefore` is `countInThread` from before the send. */
export const findReply = async (
  client: ApolloClient,
  reply: ReplyToMessageMutationVariables,
  countBefore: number,
) => {
  const variables = { messageThreadId: reply.messageThreadId };
  const { error } = await client.query({
    query: messageThreadByIdQuery,
    variables,
    fetchPolicy: 'network-only',
  });
  if (error) throw error;
  return countInThread(client.cache, reply) > countBefore || undefined;
};

/** `before` are the threads from before the send: an older message may have the same text. */
export const findNewMessage = async (
  client: ApolloClient,
  list: ThreadList,
  { subject, text }: SendNewMessageMutationVariables,
  before?: Message[],
) => {
  const threads = await fetchThreads(client, list);
  const alike = threads.filter(
    thread =>
      thread.subject === (subject ?? '') &&
      thread.messageThreads?.some(message => message.text?.trim() === text.trim()),
  );
  if (alike.length > 0 && !before) throw new Error('One of them may be older');
  return alike.some(thread => !before?.some(isSame(thread))) || undefined;
};
