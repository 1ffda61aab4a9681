import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, configure, render, screen, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Text } from 'react-native';
import { AppContextType, Features, type IAppContext } from '../contract';
import { useAmwellUnreadMessages } from '../features/messaging/useAmwellUnreadMessages';
import { useHandlePortalInvite } from './useHandlePortalInvite';
import { useUnreadMessages } from './useUnreadMessages';

// The first render loads the cache's persistor, which takes a busy machine longer than the default second.
configure({ asyncUtilTimeout: 15_000 });

const mockUnread = jest.fn();
jest.mock('@wren/device', () => ({
  ...jest.requireActual('@wren/device'),
  AmwellMessagingModule: { getUnreadMessageCount: () => mockUnread() },
}));

const paramsOf = (patient: string): IAppContext => ({
  appContext: AppContextType.kestrel,
  authObject: { lastAuthUser: patient, authToken: patient, accessToken: '', refreshToken: '' },
  environmentVariables: { BASE_URL: 'https://service/graphql', APP_KEY: 'key' } as never,
  requestedFeature: Features.WebView,
  version: '',
});

const thread = (...unread: (boolean | null)[]) => ({
  __typename: 'Message',
  documentId: 1,
  messageThreads: unread.map(one => ({ __typename: 'MessageThread', unread: one })),
});

const windowOf = (items: object[]) => ({
  __typename: 'MessagePaginationWindow',
  totalCount: items.length,
  items,
});

let sent: { operationName: string; variables: object }[];
let messages: unknown;
let attributionData: unknown;

beforeEach(() => {
  jest.spyOn(console, 'log').mockImplementation(() => {});
  sent = [];
  messages = windowOf([]);
  attributionData = null;
  globalThis.fetch = jest.fn(async (_, { body }) => {
    const { operationName, variables } = JSON.parse(body);
    sent.push({ operationName, variables });
    const sendPortalInvite = { __typename: 'PortalInvite', success: true };
    const patient = { __typename: 'Patient', messages, attributionData, sendPortalInvite };
    return Response.json({ data: { patient } });
  }) as never;
});

const hostClient = new ApolloClient({
  cache: new InMemoryCache(),
  link: ApolloLink.empty(),
  devtools: { enabled: false },
});
const Host = ({ children }: PropsWithChildren) => (
  <ApolloProvider client={hostClient}>{children}</ApolloProvider>
);

const Dot = ({ patient, telehealth = false }: { patient?: string; telehealth?: boolean }) => {
  const { unreadCount, isLoading } = useUnreadMessages(
    telehealth,
    patient === undefined ? undefined : paramsOf(patient),
  );
  return <Text>{isLoading ? 'asking' : `${unreadCount} unread`}</Text>;
};
const shows = (text: string) => waitFor(() => expect(screen.getByText(text)).toBeTruthy());

test.each([
  ['nothing from a server error', null, 0],
  ['each thread once', [thread(true, true, true), thread(false, true), thread(false, null), thread()], 2],
])('counts %s', async (_, items, count) => {
  messages = items && windowOf(items);
  render(<Dot patient={`Ada ${count}`} />, { wrapper: Host });
  await waitFor(() => expect(sent).toHaveLength(1));
  await shows(`${count} unread`);
  expect(sent[0].variables).toEqual({ limit: 1000, offset: 0, includeTestResults: false });
});

test('signing out clears the stored messages', async () => {
  render(<Dot patient="Ada" />, { wrapper: Host });
  await waitFor(async () => expect(await AsyncStorage.getAllKeys()).toContain('apollo-cache-persist'));
  screen.rerender(<Dot />);
  screen.rerender(<Dot patient="" />);
  await waitFor(async () => expect(await AsyncStorage.getAllKeys()).toEqual([]));
});

test('sends no request for a guest', async () => {
  render(<Dot />, { wrapper: Host });
  await shows('0 unread');
  expect(sent).toEqual([]);
});

test('telehealth messages count too, the count is shared by all screens, and it is polled again at zero', async () => {
  jest.useFakeTimers();
  const later = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
  let read = () => {};
  const Thread = () => {
    read = useAmwellUnreadMessages(false).decrementLocalUnreadCount;
    return null;
  };
  mockUnread.mockRejectedValueOnce(new Error('Not signed in')).mockResolvedValueOnce(2);
  const app = (patient: string) => (
    <>
      <Dot patient={patient} telehealth />
      <Thread />
    </>
  );
  render(app('Ada'), { wrapper: Host });
  await later(9_000);
  screen.getByText('0 unread');
  await later(2_000);
  screen.getByText('2 unread');
  await later(60_000);
  expect(mockUnread).toHaveBeenCalledTimes(2);

  act(read);
  screen.getByText('1 unread');
  expect(mockUnread).toHaveBeenCalledTimes(2);
  mockUnread.mockResolvedValue(3);
  act(read);
  await later(0);
  screen.getByText('3 unread');

  mockUnread.mockResolvedValue(0);
  screen.rerender(app('Bob'));
  await later(1_000);
  screen.getByText('0 unread');
  jest.useRealTimers();
});

test.each([
  ['no answer', 0, null],
  ['access given', 0, { isPortalAccessGiven: true }],
  ['access not known', 1, { isPortalAccessGiven: null }],
])('%s: %d portal invitations sent', async (about, invites, given) => {
  attributionData = given && { __typename: 'AttributionData', brands: [], tablespace: null, ...given };
  const Tabs = () => {
    useHandlePortalInvite(paramsOf(about));
    return null;
  };
  render(<Tabs />, { wrapper: Host });
  await waitFor(() => expect(sent).toHaveLength(1 + invites));
  await act(() => new Promise(resolve => setTimeout(resolve, 50)));
  expect(sent.map(({ operationName }) => operationName)).toEqual(
    ['PATIENT_ATTRIBUTION_DATA', 'SEND_PORTAL_INVITE'].slice(0, 1 + invites),
  );
});
