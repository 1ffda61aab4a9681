import { gql } from '@apollo/client';
import { useApolloClient as useClient } from '@apollo/client/react';
import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, configure, render, renderHook, screen, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Text } from 'react-native';
import { AppActionsContext } from '../contract';
import { useGraphQLMutation, useGraphQLQuery } from '../queries';
import { ApolloProvider } from './ApolloProvider';
import { getCacheKey, isFresh, LONGEST_FRESHNESS, markAsFresh } from './expiryMarks';

// The first render loads the cache's persistor, which takes a busy machine longer than the default second.
configure({ asyncUtilTimeout: 15_000 });

const tokenOf = (sub: string, at = 0) => `x.${btoa(JSON.stringify({ sub, at }))}.x`;
const configuration = { baseURL: 'https://service/graphql', appKey: 'key', appContext: 'kestrel' as const };
const PATIENT = gql`query PATIENT { patient { name } }`;

let sent: { authorization: string; key: string }[];
let answer: (authorization: string) => unknown;

beforeEach(async () => {
  await AsyncStorage.clear();
  jest.spyOn(console, 'log').mockImplementation(() => {});
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  sent = [];
  answer = authorization => {
    const { sub } = JSON.parse(atob(authorization.split('.')[1]));
    return { data: { patient: { __typename: 'Patient', name: sub } } };
  };
  globalThis.fetch = jest.fn(async (_, { headers }) => {
    sent.push({ authorization: headers.authorization, key: headers['x-app-key'] });
    const body = JSON.stringify(answer(headers.authorization));
    return new Response(body, { headers: { 'content-type': 'application/json' } });
  }) as never;
});

const clients = new Set<unknown>();
const Screen = () => {
  clients.add(useClient());
  const { data, error } = useGraphQLQuery(PATIENT);
  return (
    <Text>
      {error
        ? `failed: ${error.message}`
        : ((data as { patient?: { name: string } })?.patient?.name ?? 'nothing')}
    </Text>
  );
};
const Part = ({ token }: { token: string }) => (
  <ApolloProvider {...configuration} authToken={token}>
    <Screen />
  </ApolloProvider>
);
const Client = ({ children }: { children: ReactNode }) => (
  <ApolloProvider {...configuration} authToken={tokenOf('Ada')}>
    {children}
  </ApolloProvider>
);
const shows = (text: string) => screen.findAllByText(text);

test('components mounted together share one client and one request; a refreshed token doesn’t remount them', async () => {
  clients.clear();
  const both = (token: string) => (
    <>
      <Part token={token} />
      <Part token={token} />
    </>
  );
  render(both(tokenOf('Ada')));
  await shows('Ada');
  expect([clients.size, sent.length]).toEqual([1, 1]);
  expect(sent[0].key).toBe('key');

  screen.rerender(both(tokenOf('Ada', 1)));
  expect(screen.queryByTestId('apollo-client-loading')).toBeNull();
  expect(clients.size).toBe(1);
});

test('the next patient sees none of the previous one’s cache, which survives a restart for its owner', async () => {
  render(<Part token={tokenOf('Ada')} />);
  await shows('Ada');
  await waitFor(async () => expect(await AsyncStorage.getItem('apollo-cache-persist')).toContain('Ada'));
  screen.unmount();

  answer = () => ({ errors: [{ message: 'down' }] });
  render(<Part token={tokenOf('Ada', 1)} />);
  await shows('Ada');
  expect(sent).toHaveLength(1);

  screen.rerender(<Part token={tokenOf('Bob')} />);
  await shows('failed: down');
  expect(screen.queryByText('Ada')).toBeNull();
  expect((await AsyncStorage.getItem('apollo-cache-persist')) ?? '').not.toContain('Ada');
});

test('a corrupt stored cache is refetched, and nothing is stored once its patient has signed out', async () => {
  render(<Part token={tokenOf('Ada')} />);
  await shows('Ada');
  screen.unmount();
  await AsyncStorage.setItem('apollo-cache-persist', '{"ROOT_QUERY":');

  jest.spyOn(console, 'error').mockImplementation(() => {});
  jest.useFakeTimers();
  render(<Part token={tokenOf('Ada')} />);
  await shows('Ada');
  screen.rerender(<Part token="" />);
  await act(() => jest.advanceTimersByTimeAsync(5000));
  jest.useRealTimers();
  expect(await AsyncStorage.getItem('apollo-cache-persist')).toBeNull();
});

test('a failed refetch keeps the cached list, and a failed list is never treated as empty', async () => {
  const LIST = gql`query LIST { patient { medications { medicationId } } }`;
  const AGAIN = gql`query AGAIN { patient { medications { medicationId } } }`;
  const List = ({ document = LIST }) => {
    const { data, error, loading } = useGraphQLQuery(document);
    const held = (data as { patient?: { medications?: unknown[] } })?.patient?.medications;
    return <Text>{loading ? 'asking' : `${held ? held.length : 'no list'}${error ? ', failed' : ''}`}</Text>;
  };
  const lists = (isSecondShown: boolean) => (
    <ApolloProvider {...configuration} authToken={tokenOf('Ada')}>
      <List />
      {isSecondShown && <List document={AGAIN} />}
    </ApolloProvider>
  );
  const failed = {
    data: { patient: { __typename: 'Patient', medications: null } },
    errors: [{ message: 'down', path: ['patient', 'medications'] }],
  };

  answer = () => failed;
  render(lists(true));
  await waitFor(() => expect(screen.getAllByText('no list, failed')).toHaveLength(2));
  await act(() => new Promise(resolve => setTimeout(resolve, 300)));
  expect(sent).toHaveLength(2);
  screen.unmount();

  const medications = [{ __typename: 'Medication', medicationId: 1 }];
  answer = () => ({ data: { patient: { __typename: 'Patient', medications } } });
  render(lists(false));
  await shows('1');
  answer = () => failed;
  screen.rerender(lists(true));
  await shows('1, failed');
  expect(screen.getByText('1')).toBeTruthy();
  expect(sent).toHaveLength(4);
});

test('a response with errors is reported without its data, and does not count as fresh', async () => {
  const nonFatalReporting = jest.fn();
  answer = () => ({
    data: { patient: { __typename: 'Patient', name: 'Ada Marsh' } },
    errors: [{ message: 'down', path: ['patient', 'insurance'] }],
  });
  render(
    <AppActionsContext value={{ nonFatalReporting } as never}>
      <Part token={tokenOf('Ada')} />
    </AppActionsContext>,
  );
  await shows('failed: down');
  expect(nonFatalReporting.mock.calls).toEqual([[expect.stringContaining('down')]]);
  expect(nonFatalReporting.mock.lastCall[0]).not.toContain('Marsh');
  expect(await isFresh(getCacheKey('PATIENT', undefined))).toBe(false);
});

test.each([{ data: { patient: null } }, { data: {} }, { data: null }])(
  '%j is a failure, which keeps what is stored and is never fresh',
  async withoutPatient => {
    const More = () => (
      <Text>{useGraphQLQuery(gql`query MORE { patient { name plan } }`).error?.message}</Text>
    );
    answer = () => withoutPatient;
    render(<Part token={tokenOf('Ada')} />);
    await shows('failed: The response has no data');
    expect(await isFresh(getCacheKey('PATIENT'))).toBe(false);
    screen.unmount();

    answer = () => ({ data: { patient: { __typename: 'Patient', name: 'Ada' } } });
    render(
      <Client>
        <Screen />
      </Client>,
    );
    await shows('Ada');

    answer = () => withoutPatient;
    screen.rerender(
      <Client>
        <Screen />
        <More />
      </Client>,
    );
    await shows('The response has no data');
    expect(screen.getByText('Ada')).toBeTruthy();
  },
);

test('a response is no longer fresh once the clock has been set back', async () => {
  const key = getCacheKey('PATIENT');
  markAsFresh(key, LONGEST_FRESHNESS);
  expect(await isFresh(key)).toBe(true);
  const dayBefore = Date.now() - 86_400_000;
  const clock = jest.spyOn(Date, 'now').mockReturnValue(dayBefore);
  expect(await isFresh(key)).toBe(false);
  clock.mockRestore();
});

test('signing out empties the storage', async () => {
  render(<Part token={tokenOf('Ada')} />);
  await shows('Ada');
  screen.rerender(<Part token="" />);
  await waitFor(async () => expect(await AsyncStorage.getAllKeys()).toEqual([]));
  await act(() => new Promise(resolve => setTimeout(resolve, 1200)));
  expect(await AsyncStorage.getAllKeys()).toEqual([]);
});

test('a mutation that fails resolves with its error, and tells onError', async () => {
  const SEND = gql`mutation SEND { send }`;
  const onError = jest.fn();
  const { result } = renderHook(() => useGraphQLMutation(SEND, { onError }), { wrapper: Client });
  await waitFor(() => expect(result.current).toBeTruthy());
  answer = () => ({ errors: [{ message: 'down' }] });

  const { error } = await act(() => result.current[0]());
  expect(error?.message).toBe('down');
  expect(result.current[1].error).toBe(error);
  expect(onError).toHaveBeenCalledTimes(1);
});
