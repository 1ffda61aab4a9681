/*
 * Follows push registration through sign-in, sign-out and failures, using the real store and
 * key-value storage. Signing in or receiving a token changes the store, and the manager's
 * subscription reacts by sending mutations, which are recorded instead of sent. The later tests
 * dispatch the permission actions directly and check how unsaved preferences are retried. Because
 * the manager and the store are shared by the whole module, each test starts by resetting them.
 */
import { CombinedGraphQLErrors } from '@apollo/client';
import AsyncStorage from '@react-native-async-storage/async-storage';
import { permissions, push } from '@wren/device';
import { forgetAccount, runLeavingSteps } from '#/core/accountCleanup';
import hostClient from '#/core/graphql/hostClient';
import { resetReducer, store } from '#/core/store';
import { types as authTypes } from '#/core/store/auth';
import { actions } from '#/core/store/pushNotification';
import manager from './NotificationManager';

jest.mock('@wren/device', () => ({
  ...jest.requireActual('@wren/device'),
  push: {
    configure: jest.fn(),
    requestPermissions: jest.fn(),
    abandonPermissions: jest.fn(async () => {}),
    removeShown: async () => {},
  },
}));

const sent: [string, unknown][] = [];
let failure: Error | undefined;

// Records the operation's name and variables before failing, so unsuccessful attempts are listed
// in sent as well.
jest.spyOn(hostClient, 'mutate').mockImplementation(async ({ mutation, variables }) => {
  sent.push([
    JSON.stringify(mutation).match(/registerDevice|deleteRegistrations|UpdateNot\w+/)![0],
    variables,
  ]);
  if (failure) throw failure;
  return { data: {} };
});
jest.spyOn(permissions, 'notifications').mockResolvedValue('granted');
jest.spyOn(console, 'error').mockImplementation(() => {});

/**
 * An answer with GraphQL errors counts as a refusal by the endpoint, unlike the TypeError of a
 * broken network.
 */
const refusal = new CombinedGraphQLErrors({ data: null, errors: [{ message: 'No such device' }] });
const device = { platform: 'IOS', deviceToken: 'phone-1' };

/**
 * The subscription starts its work without anyone awaiting it; advancing the fake clock lets that
 * work finish.
 */
const settle = () => jest.advanceTimersByTimeAsync(20);
const signIn = async (userId: string) => {
  store.dispatch({ type: authTypes.SET, payload: { userId } });
  await settle();
};
const slice = () => store.getState().pushNotification;

beforeEach(async () => {
  jest.useFakeTimers();
  // Signs out the previous test's user, which also makes the manager forget the token it last
  // registered.
  store.dispatch(resetReducer());
  await forgetAccount();
  await AsyncStorage.clear();
  failure = undefined;
  sent.length = 0;
});

it('registers the device for the signed-in user only', async () => {
  // A token without a user is stored but not sent; the sign-in below triggers the registration.
  await manager.handleRegister({ token: 'phone-1' });
  await settle();
  expect(sent).toEqual([]);
  expect(slice().token).toBe('phone-1');

  await signIn('ana');
  // The same token for the same user is already registered, so no second request follows.
  await manager.handleRegister({ token: 'phone-1' });
  expect(sent).toEqual([['registerDevice', device]]);

  // Withdraws the registration while ana is still signed in, using the token from storage.
  await runLeavingSteps();
  expect(sent.at(-1)).toEqual(['deleteRegistrations', device]);
  store.dispatch(resetReducer());

  // Another user clears the remembered registration, so the same phone token is registered again
  // for ben.
  await signIn('ben');
  expect(sent.slice(2)).toEqual([['registerDevice', device]]);
  expect(slice().token).toBe('phone-1');
});

it('tries again at the next sign-in when the network failed', async () => {
  failure = new TypeError('Network request failed');
  await signIn('ana');
  await manager.handleRegister({ token: 'phone-1' });
  await settle();
  expect(slice().token).toBe('phone-1');
  expect(push.abandonPermissions).not.toHaveBeenCalled();

  // The token survived the network failure, so the next sign-in finds it and registers the device
  // without asking for a new one.
  failure = undefined;
  store.dispatch(resetReducer());
  await signIn('ana');
  expect(sent).toEqual([
    ['registerDevice', device],
    ['registerDevice', device],
  ]);
});

it('turns push off when the endpoint refuses the device', async () => {
  // Stays in force for the deletion too. The token is removed from storage and the store even
  // though that request is refused as well.
  failure = refusal;
  await signIn('ana');
  await manager.handleRegister({ token: 'phone-1' });
  await settle();
  expect(push.abandonPermissions).toHaveBeenCalledTimes(1);
  expect(sent.map(([name]) => name)).toEqual(['registerDevice', 'deleteRegistrations']);
  expect(await AsyncStorage.getItem('KOLO::PUSH_TOKEN')).toBeNull();
  expect(slice()).toEqual({ permission: 'granted', token: null });
});

// Sound alone is enough for "granted", and a refused preference update doesn't change the status.
it.each([
  [{ alert: false, sound: true }, undefined, 'granted'],
  [{ alert: false, sound: false }, undefined, 'blocked'],
  [{ alert: true, sound: true }, refusal, 'granted'],
])(
  'maps the permission result %j, with the preferences failing with %p, to %s',
  async (answer, error, status) => {
    jest.mocked(push.requestPermissions).mockResolvedValue(answer);
    failure = error;
    expect((await store.dispatch(actions.requestPermission())).payload).toBe(status);
    expect(sent.map(([name]) => name)).toEqual(['UpdateNotificationPreference']);
    expect(await AsyncStorage.getItem('permissionAsked')).toBe('true');
  },
);

describe('when the preferences could not be saved', () => {
  const check = async () => {
    await store.dispatch(actions.checkPermission());
    await settle();
  };

  beforeEach(async () => {
    jest.mocked(push.requestPermissions).mockResolvedValue({ alert: true, sound: true });
    failure = new TypeError('Network request failed');
    await store.dispatch(actions.requestPermission());
    // Drops the first, failed attempt, so sent lists retries alone.
    sent.length = 0;
  });

  it('retries push, but not e-mail, at each check until it is saved', async () => {
    // The first check fails and is recorded, the second succeeds, and the third finds nothing left
    // to save: two requests for three checks.
    await check();
    failure = undefined;
    await check();
    await check();
    const on = { pushNotification: true };
    const retry = [
      'UpdateNotificationPreference',
      { input: { appointmentReminders: on, patientInformation: on } },
    ];
    expect(sent).toEqual([retry, retry]);
  });

  it('does not retry for the next patient', async () => {
    // The network still fails here, but an attempt would be recorded before it throws, so an empty
    // list proves that none was made.
    await forgetAccount();
    await check();
    expect(sent).toEqual([]);
  });
});
