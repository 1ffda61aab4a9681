import { ApolloClient, ApolloLink } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { act, renderHook } from '@testing-library/react-native';
import { Observable } from 'rxjs';
import { PatientCache } from '../../../client/PatientCache';
import { useReplyToMessage } from './mutations';
import { useMessageThreadById } from './threadQueries';

jest.mock('../../../contract', () => ({ ...jest.requireActual('../../../contract'), useApp: () => ({}) }));

const messageThreadId = 7;

const threadOf = (texts: string[]) => ({
  patient: {
    __typename: 'Patient',
    messageByThreadId: {
      __typename: 'MessageThreadData',
      subject: 'Dose',
      documentId: messageThreadId,
      messageList: texts.map(text => ({
        __typename: 'MessageThread',
        text,
        timestamp: 1,
        unread: false,
        isReply: true,
        sender: null,
        recipient: null,
      })),
    },
  },
});

/** The service handles each request at once; its response arrives when the test delivers it. */
const openThread = async () => {
  const texts = ['Thanks'];
  const responses: (() => void)[] = [];
  const link = new ApolloLink(({ variables }) => {
    if (variables.text) texts.unshift(variables.text);
    const data = variables.text ? { messaging: { replyToMessage: { success: true } } } : threadOf(texts);
    return new Observable(observer => {
      responses.push(() => {
        observer.next({ data });
        observer.complete();
      });
    });
  });
  const client = new ApolloClient({ cache: new PatientCache(), link, devtools: { enabled: false } });
  const { result } = renderHook(
    () => ({ thread: useMessageThreadById(messageThreadId), reply: useReplyToMessage() }),
    { wrapper: ({ children }) => <ApolloProvider client={client}>{children}</ApolloProvider> },
  );
  const step = (action: () => unknown) =>
    act(async () => {
      action();
      await jest.advanceTimersByTimeAsync(10);
    });
  const steps = {
    reply: () => step(() => result.current.reply({ messageThreadId, text: 'Thanks' })),
    refetch: () => step(() => result.current.thread.refetch()),
    deliverOldest: () => step(() => responses.shift()?.()),
    deliverNewest: () => step(() => responses.pop()?.()),
  };
  await steps.deliverOldest();
  return {
    steps,
    responses,
    entries: () => result.current.thread.data?.patient?.messageByThreadId?.messageList,
  };
};

test.each([
  ['without a refetch', ['reply']],
  ['when a refetch brings it before its confirmation', ['reply', 'refetch', 'deliverNewest']],
  ['when an older refetch arrives before its confirmation', ['refetch', 'reply']],
  ['when an older refetch arrives after its confirmation', ['refetch', 'reply', 'deliverNewest']],
] as const)('a reply that repeats an earlier text is added once %s', async (_, order) => {
  jest.useFakeTimers();
  const { steps, responses, entries } = await openThread();
  for (const name of order) await steps[name]();
  while (responses.length) await steps.deliverOldest();
  expect(entries()).toHaveLength(2);
});
