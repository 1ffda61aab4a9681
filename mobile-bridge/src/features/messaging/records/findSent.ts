import type { ApolloClient } from '@apollo/client';
import { withinTime } from '@wren/device';
import type {
  ReplyToMessageMutationVariables,
  SendNewMessageMutationVariables,
} from '../../../queries/serviceLayer.generated';
import { countInThread } from './cacheWriters';
import { isSame, readThreads, type ThreadList, windowQuery } from './threadList';
import { messageThreadByIdQuery } from './threads.serviceLayer';
import type { Message } from './UnifiedMessage';

/*
 * If the response to a sent message is lost, the service may have received it all the same. These functions refetch
 * and look for it, so that the patient isn't asked to send it again.
 */

const LONGEST_LOOK = 15_000;

const look = async (fetch: Promise<unknown>, find: () => boolean) => {
  try {
    await withinTime(LONGEST_LOOK, fetch);
    return find();
  } catch {
    return false;
  }
};

/** `countBefore` is `countInThread` from before the send. */
export const findReply = (
  client: ApolloClient,
  reply: ReplyToMessageMutationVariables,
  countBefore: number,
) =>
  look(
    client.query({
      query: messageThreadByIdQuery,
      variables: { messageThreadId: reply.messageThreadId },
      fetchPolicy: 'network-only',
    }),
    () => countInThread(client.cache, reply) > countBefore,
  );

/** `before` is the thread list from before the send: an older message may have the same text. */
export const findNewMessage = (
  client: ApolloClient,
  list: ThreadList,
  { subject, text }: SendNewMessageMutationVariables,
  before: ReturnType<typeof readThreads>,
) => {
  const isSent = (thread: Message) =>
    thread.subject === (subject ?? '') &&
    thread.messageThreads?.some(message => message.text?.trim() === text.trim()) &&
    !before?.some(isSame(thread));
  return look(client.query({ ...windowQuery(list), fetchPolicy: 'network-only' }), () =>
    Boolean(before && readThreads(list)?.some(isSent)),
  );
};
