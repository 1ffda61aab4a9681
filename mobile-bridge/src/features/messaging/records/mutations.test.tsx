import { ApolloClient, ApolloLink } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { act, renderHook } from '@testing-library/react-native';
import { appUser } from '@wren/device';
import { Observable } from 'rxjs';
import { outdatedAnswersLink } from '../../../client/outdatedAnswers';
import { PatientCache } from '../../../client/PatientCache';
import { useServiceLayerMessage } from '../useServiceLayerMessage';
import { useMarkMessageAsRead, useReplyToMessage, useSendNewMessage } from './mutations';
import { useMessageThreadById } from './threadQueries';
import { toUnifiedMessage } from './UnifiedMessage';

jest.mock('../../../contract', () => ({ ...jest.requireActual('../../../contract'), useApp: () => ({}) }));

const messageThreadId = 7;

afterEach(appUser.leave);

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

const step = (action: () => unknown) =>
  act(async () => {
    action();
    await jest.advanceTimersByTimeAsync(10);
  });

/** The service handles each request at once; its response arrives when the test delivers it. */
const mount = async <Result,>(
  answer: (operation: ApolloLink.Operation) => object,
  useScreen: () => Result,
) => {
  jest.useFakeTimers();
  const responses: ((failure?: Error) => void)[] = [];
  const link = new ApolloLink(operation => {
    const data = answer(operation) as Record<string, unknown>;
    return new Observable(observer => {
      responses.push(failure => {
        if (failure) return observer.error(failure);
        observer.next({ data });
        observer.complete();
      });
    });
  });
  const links = ApolloLink.from([outdatedAnswersLink(), link]);
  const client = new ApolloClient({ cache: new PatientCache(), link: links, devtools: { enabled: false } });
  const { result } = renderHook(useScreen, {
    wrapper: ({ children }) => <ApolloProvider client={client}>{children}</ApolloProvider>,
  });
  const deliverOldest = () => step(() => responses.shift()?.());
  await step(() => {});
  await deliverOldest();
  return { result, responses, deliverOldest };
};

const openThread = async () => {
  const texts = ['Thanks'];
  const { result, responses, deliverOldest } = await mount(
    ({ variables }) => {
      if (variables.text) texts.unshift(variables.text);
      return variables.text ? { messaging: { replyToMessage: { success: true } } } : threadOf(texts);
    },
    () => ({ thread: useMessageThreadById(messageThreadId), reply: useReplyToMessage() }),
  );
  return {
    steps: {
      reply: () => step(() => result.current.reply({ messageThreadId, text: 'Thanks' })),
      refetch: () => step(() => result.current.thread.refetch()),
      deliverOldest,
      deliverNewest: () => step(() => responses.pop()?.()),
    },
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
  const { steps, responses, entries } = await openThread();
  for (const name of order) await steps[name]();
  while (responses.length) await steps.deliverOldest();
  expect(entries()).toHaveLength(2);
});

test.each([
  ['isn’t sent again with the text that was restored', ['Yes', 'Do you sleep well?'], 1],
  ['doesn’t stand for the answer to a new question', ['And now?', 'Yes', 'Do you sleep well?'], 2],
])('a reply whose answer was lost %s', async (_, after, sends) => {
  let texts = ['Do you sleep well?'];
  const send = jest.fn(() => ({ messaging: { replyToMessage: { success: true } } }));
  const { result, responses } = await mount(
    ({ variables }) => (variables.text ? send() : threadOf(texts)),
    () => ({ thread: useMessageThreadById(messageThreadId), reply: useReplyToMessage() }),
  );
  const reply = () => step(() => result.current.reply({ messageThreadId, text: 'Yes' }).catch(() => {}));
  const lose = () => step(() => responses.shift()?.(new Error('Network request failed')));
  await reply();
  await lose();
  // The service can’t be asked either.
  await lose();

  texts = after;
  await step(() => result.current.thread.refetch());
  await step(() => responses.shift()?.());
  await reply();
  while (responses.length) await step(() => responses.shift()?.());
  expect(send).toHaveBeenCalledTimes(sends);
});

const inboxOf = (rows: { documentId: number; text: string; unread: boolean }[]) => ({
  patient: {
    __typename: 'Patient',
    messages: {
      __typename: 'MessagePaginationWindow',
      totalCount: rows.length,
      items: rows.map(({ documentId, ...entry }) => ({
        __typename: 'Message',
        subject: '',
        documentId,
        messageType: '',
        documentType: null,
        // The newest entry has been read.
        messageThreads: [entry.unread, false].map((unread, timestamp) => ({
          __typename: 'MessageThread',
          timestamp,
          recipient: null,
          sender: null,
          text: entry.text,
          unread,
        })),
      })),
    },
  },
});

test.each([
  ['new message', 'send', ['Hello', 'Unread Welcome']],
  ['reply', 'reply', ['Thanks']],
  ['read mark', 'markAsRead', ['Welcome']],
] as const)(
  'a %s outlasts a fetch of the inbox that was answered before it, and no connection after it',
  async (_, change, expected) => {
    const row = { documentId: 7, text: 'Welcome', unread: true };
    let rows = [row];
    const { result, responses, deliverOldest } = await mount(
      ({ operationName, variables: { text } }) => {
        if (operationName === 'SEND_NEW_MESSAGE') rows = [{ documentId: 8, text, unread: false }, row];
        if (operationName === 'REPLY_TO_MESSAGE') rows = [{ ...row, text, unread: false }];
        if (operationName === 'MARK_MESSAGE_AS_READ') rows = [{ ...row, unread: false }];
        if (operationName === 'MESSAGES') return inboxOf(rows);
        const success = { success: true };
        return {
          messaging: {
            sendNewMessage: { ...success, documentId: 8 },
            replyToMessage: success,
            markRead: success,
          },
        };
      },
      () => {
        const sendNewMessage = useSendNewMessage();
        const reply = useReplyToMessage();
        return {
          inbox: useServiceLayerMessage({ includeTestResults: false }),
          send: () => sendNewMessage({ text: 'Hello', messageType: 'PATIENTCASE_BILLING' }),
          reply: () => reply({ messageThreadId, text: 'Thanks' }),
          markAsRead: useMarkMessageAsRead({ messageThreadId }),
        };
      },
    );

    await step(() => result.current.inbox.refetch());
    await step(() => result.current[change]());
    await step(() => responses.pop()?.());
    await deliverOldest();
    await step(() => responses.pop()?.(new Error('Network request failed')));
    const shown = result.current.inbox.data?.patient?.messages?.items?.map(toUnifiedMessage);
    expect(shown?.map(entry => `${entry?.unread ? 'Unread ' : ''}${entry?.preview}`)).toEqual(expected);
  },
);

test('a read mark that isn’t answered holds back neither a reply nor a new message', async () => {
  const row = { documentId: messageThreadId, text: 'Welcome', unread: true };
  let rows = [row];
  const { result, responses } = await mount(
    ({ operationName }) =>
      operationName === 'MESSAGES' ? inboxOf(rows) : { messaging: { replyToMessage: { success: true } } },
    () => ({
      inbox: useServiceLayerMessage({ includeTestResults: false }),
      markAsRead: useMarkMessageAsRead({ messageThreadId }),
      reply: useReplyToMessage(),
    }),
  );
  const shown = () =>
    result.current.inbox.data?.patient?.messages?.items?.map(toUnifiedMessage).map(entry => entry?.preview);

  await step(() => result.current.markAsRead());
  await step(() => result.current.reply({ messageThreadId, text: 'Thanks' }));
  await step(() => responses.pop()?.());
  expect(shown()).toEqual(['Thanks']);

  rows = [{ documentId: 8, text: 'Stop taking the tablets', unread: true }];
  await step(() => result.current.inbox.refetch());
  await step(() => responses.pop()?.());
  expect(shown()).toEqual(['Stop taking the tablets']);
});
