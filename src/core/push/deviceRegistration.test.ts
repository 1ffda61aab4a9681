/*
 * Plays a slow registration against a quick sign-out and the next sign-in, on a fake clock. The
 * requests of both users pass through one fake fetch that logs when each starts and ends. The log
 * must show them strictly one after the other, with ana's withdrawal between the two
 * registrations.
 */
import { recordFor } from '#/core/session/phone.fixture';
import { AuthUtil } from '#/core/session/tokenStore';
import { store } from '#/core/store';
import { actions } from '#/core/store/auth';
import manager from './NotificationManager';

// An in-memory map, so that the tokens saved at sign-in can be read back.
jest.mock('expo-secure-store', () => {
  const kept = new Map<string, string>();
  return {
    getItemAsync: async (key: string) => kept.get(key) ?? null,
    setItemAsync: async (key: string, value: string) => void kept.set(key, value),
    deleteItemAsync: async (key: string) => void kept.delete(key),
  };
});
jest.mock('expo-web-browser', () => ({ openAuthSessionAsync: jest.fn(async () => ({ type: 'dismiss' })) }));

const signIn = async (userId: string) => {
  const { accessToken, refreshToken } = recordFor(userId);
  await store.dispatch(actions.authSet(accessToken, refreshToken));
};

test('a registration that outlasts the sign-out is undone before the next patient’s', async () => {
  jest.useFakeTimers();
  const log: string[] = [];
  global.fetch = async (_, options) => {
    const { operationName } = JSON.parse(String(options?.body));
    // The authorization header shows whose session a request carries, so ana's late withdrawal can
    // be told from a request sent as ben.
    const token = new Headers(options?.headers).get('authorization') ?? '';
    const request = `${operationName} of ${AuthUtil.parse(token).userId}`;
    log.push(request);
    await new Promise(resolve => setTimeout(resolve, operationName === 'registerDevice' ? 10_000 : 100));
    log.push(`${request} ends`);
    return new Response(JSON.stringify({ data: { [operationName]: { errors: null } } }), {
      headers: { 'content-type': 'application/json' },
    });
  };

  await signIn('ana');
  await manager.handleRegister({ token: 'phone-1' });
  await jest.advanceTimersByTimeAsync(1000);
  // Registration takes 10 s and the sign-out starts after 1 s. The withdrawal is given up on after
  // 2.5 s, so the sign-out completes within the 3 s below while ana's registration is still
  // running.
  const signedOut = store.dispatch(actions.clearAuth());
  await jest.advanceTimersByTimeAsync(3000);
  await signedOut;
  await signIn('ben');
  await manager.handleRegister({ token: 'phone-2' });
  // Long enough for the rest of ana's registration, her 100 ms withdrawal and ben's own 10 s.
  await jest.advanceTimersByTimeAsync(40_000);

  expect(log).toEqual(
    ['registerDevice of ana', 'deleteRegistrations of ana', 'registerDevice of ben'].flatMap(request => [
      request,
      `${request} ends`,
    ]),
  );
});
