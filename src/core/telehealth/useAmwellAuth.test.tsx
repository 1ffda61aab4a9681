import { act, renderHook } from '@testing-library/react-native';
import { AmwellModule, appUser } from '@wren/device';
import type { PropsWithChildren } from 'react';
import { AppState } from 'react-native';
import { Provider } from 'react-redux';
import hostClient from '#/core/graphql/hostClient';
import { resetReducer, store } from '#/core/store';
import { types } from '#/core/store/auth';
import { actions } from '#/core/store/telehealth';
import { useAmwellAuth } from './useAmwellAuth';

const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;
const later = (milliseconds = 0) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
const signOut = () =>
  act(async () => {
    store.dispatch(resetReducer());
    appUser.leave();
  });
const signIn = (userId: string) =>
  act(async () => void store.dispatch({ type: types.SET, payload: { userId } }));

const login = jest.spyOn(AmwellModule, 'loginWithToken');
let tokenDelay: number;
let returnToFront: () => void;

beforeEach(async () => {
  jest.useFakeTimers();
  await signOut();
  tokenDelay = 0;
  login.mockReset().mockResolvedValue();
  jest.spyOn(hostClient, 'mutate').mockImplementation(async () => {
    const token = `token of ${store.getState().auth.userId}`;
    if (tokenDelay) await new Promise(resolve => setTimeout(resolve, tokenDelay));
    return { data: { createAmWellAuthToken: { token } } };
  });
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    returnToFront = () => listener('active');
    return { remove() {} };
  });
});

test('a sign-in gets three attempts, and three more at the next sign-in or on returning to the foreground', async () => {
  login.mockRejectedValue(new Error('refused'));
  const { result } = renderHook(useAmwellAuth, { wrapper });
  await later(5000);
  expect(login).not.toHaveBeenCalled();

  await signIn('ada');
  await later(2499);
  expect(login).toHaveBeenCalledTimes(1);
  await later(60_000);
  expect(login).toHaveBeenCalledTimes(3);
  expect(result.current).toEqual({ isAuthenticated: false, authenticationFailed: true });

  await signOut();
  await signIn('ada');
  await later(60_000);
  expect(login).toHaveBeenCalledTimes(6);

  login.mockResolvedValue();
  returnToFront();
  await later(60_000);
  returnToFront();
  await later();
  expect(login).toHaveBeenCalledTimes(7);
  expect(result.current).toEqual({ isAuthenticated: true, authenticationFailed: false });
  await signOut();
  expect(result.current.isAuthenticated).toBe(false);
});

test.each([
  [6, false],
  [7, true],
])(
  'an expired sign-in gets seven attempts: after %i failures, expired is %s',
  async (failures, authExpired) => {
    renderHook(useAmwellAuth, { wrapper });
    await signIn('ada');
    login.mockClear();
    for (let count = 0; count < failures; count++) login.mockRejectedValueOnce(new Error('refused'));
    await act(async () => void store.dispatch(actions.setAuthExpired(true)));
    await later(60_000);
    expect(login).toHaveBeenCalledTimes(7);
    expect(store.getState().telehealth).toMatchObject({ authExpired, isAmwellAuthenticated: true });
  },
);

test('a token that arrives after sign-out is ignored', async () => {
  const { result } = renderHook(useAmwellAuth, { wrapper });
  tokenDelay = 1000;
  await signIn('ada');
  await later(500);
  await signOut();
  await signIn('bob');
  await later(600);
  expect(result.current.isAuthenticated).toBe(false);
  expect(store.getState().telehealth.isAmwellAuthenticated).toBe(false);
  await later(60_000);
  expect(login.mock.calls).toEqual([['token of bob']]);
});

test('a build for real services has no simulator URL', () => {
  jest.replaceProperty(process, 'env', { ...process.env, EXPO_PUBLIC_HOST_ENDPOINT: 'https://host.example' });
  jest.isolateModules(() => expect(require('#/core/settings').settings.telehealthSimulator).toBeUndefined());
});
