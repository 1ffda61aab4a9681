/*
 * Runs the real host client against a mocked `fetch` that records the query parameters of each URL
 * and returns whatever `answer` holds. The tests thus see what the links put into the address and
 * what the cache makes of successive responses. `sent` and `answer` are shared, so they are reset
 * before each test.
 */
import { gql } from '@apollo/client';
import { keyValueStore } from '@wren/device';
import StorageKeys from '#/core/StorageKeys';
import hostClient from './hostClient';

const HOUR = 3_600_000;
const sent: Record<string, string>[] = [];
let answer: object = {};

beforeEach(() => {
  sent.length = 0;
  answer = { ok: true };
  global.fetch = async address => {
    sent.push(Object.fromEntries(new URL(String(address)).searchParams));
    return new Response(JSON.stringify({ data: answer }), {
      headers: { 'content-type': 'application/json' },
    });
  };
});

test('a usage session lasts an hour from its first operation', async () => {
  const now = jest.spyOn(Date, 'now');
  const mutation = gql`
    mutation Ask {
      ok
    }
  `;
  const start = Date.now();
  await keyValueStore.set(StorageKeys.SESSION_ID, String(start));
  // One millisecond before the hour the stored id still holds. At exactly one hour the session is
  // over and the current time becomes the new id, which is one millisecond old at the last step
  // and so is kept.
  for (const age of [HOUR - 1, HOUR, HOUR + 1]) {
    now.mockReturnValue(start + age);
    await hostClient.mutate({ mutation });
  }
  now.mockRestore();
  const common = { clientName: 'kolo-mobile', operationName: 'Ask' };
  expect(sent).toEqual([
    { session_id: String(start), ...common },
    { session_id: String(start + HOUR), ...common },
    { session_id: String(start + HOUR), ...common },
  ]);
});

test('a reservation puts its provider in the URL', async () => {
  const provider = { providerId: '7', providerAthenaId: '' };
  await hostClient.mutate({
    mutation: gql`
      mutation createReservation {
        ok
      }
    `,
    context: { provider },
  });
  expect(sent[0]).toMatchObject(provider);
});

test('further pages are appended to the slots, and a refetch replaces them', async () => {
  const query = gql`
    query Search($after: String) {
      availabilities(after: $after) {
        pages {
          date
          providerDetails {
            athenaId
            shortAddress
          }
          times
        }
        pageInfo {
          nextCursor
        }
      }
    }
  `;
  const page = (date: string, times: string) => ({
    date,
    times,
    providerDetails: { __typename: 'AvailabilityProviderDetails', athenaId: '1', shortAddress: 'Main St' },
  });
  const read = async (after: string | undefined, ...pages: object[]) => {
    answer = { availabilities: { pages, pageInfo: { nextCursor: after ? 'b' : 'a' } } };
    // The default policy could answer from the cache, and the merge would then not run.
    await hostClient.query({ query, variables: { after }, fetchPolicy: 'network-only' });
    // Reads without `after` and still finds every page, because the cursor isn't among the field's
    // `keyArgs`.
    const { availabilities } = hostClient.readQuery<{ availabilities: { pages: { times: string }[] } }>({
      query,
    })!;
    return availabilities.pages.map(({ times }) => times);
  };
  expect(await read(undefined, page('Monday', '8:00'))).toEqual(['8:00']);
  // Monday is already listed for this provider, so its first entry wins and only Tuesday is added.
  expect(await read('a', page('Monday', '9:00'), page('Tuesday', '10:00'))).toEqual(['8:00', '10:00']);
  expect(await read(undefined, page('Monday', '11:00'))).toEqual(['11:00']);
  // The list was replaced and now ends at cursor 'a', so a page that was asked for after 'b' is
  // dropped.
  expect(await read('b', page('Friday', '8:00'))).toEqual(['11:00']);
});
