/*
 * Runs the lock against the app's real auth store, with the phone's biometrics, the credential
 * store and `fetch` mocked. `start` stands for an app launch, and `stateOf` condenses the lock's
 * state into a few words that the tests compare. The store and the key-value store outlive a test,
 * so `beforeEach` resets both along with the mocks.
 */
import { biometrics, credentialStore, keyValueStore, webSession } from '@wren/device';
import StorageKeys from '#/core/StorageKeys';
import { recordFor } from '#/core/session/phone.fixture';
import { store } from '#/core/store';
import { actions, selectors } from '#/core/store/auth';
import { createLock } from './createLock';

const ben = { username: 'ben@patients.example', password: 'Sunny-Day-2026' };
const broken = () => Promise.reject(new Error('The phone is broken'));
const confirm = jest.spyOn(biometrics, 'confirm');
const isEnrolled = jest.spyOn(biometrics, 'isEnrolled');
const readCredentials = jest.spyOn(credentialStore, 'get');
const keepCredentials = jest.spyOn(credentialStore, 'set');

/** The tenant's response to a password sign-in. */
const tokens = (status: number, body: object) =>
  jest.spyOn(globalThis, 'fetch').mockResolvedValue(new Response(JSON.stringify(body), { status }));
const accept = (email = ben.username) => {
  const { accessToken: access_token, refreshToken: refresh_token } = recordFor('ben', 60, { email });
  return tokens(200, { access_token, refresh_token });
};
const refuse = (error = 'access_denied') => tokens(400, { error });

/** Simulates an app launch. */
const start = async () => {
  const lock = createLock(store);
  await lock.initialize();
  return lock;
};
/**
 * Lists only the flags that are set: "on credentials locked" when all three are, and an empty
 * string for an unlocked app without biometric unlock or a stored password.
 */
const stateOf = ({ getState }: Awaited<ReturnType<typeof start>>) => {
  const { biometricUnlockEnabled, hasCredentials, isLocked } = getState();
  return [biometricUnlockEnabled && 'on', hasCredentials && 'credentials', isLocked && 'locked']
    .filter(Boolean)
    .join(' ');
};
/**
 * Signs in through the store alone. Nothing here calls `unlockAfterSignIn`, so the lock stays
 * locked.
 */
const signIn = () => {
  const { accessToken, refreshToken } = recordFor('ben', 60, { email: ben.username });
  return store.dispatch(actions.authSet(accessToken, refreshToken));
};

beforeEach(async () => {
  jest.useFakeTimers();
  // The defaults describe a phone with enrolled biometrics, a usable stored password and a prompt
  // that succeeds, so `start` gives "on credentials locked" unless a test changes something first.
  jest.spyOn(biometrics, 'kinds').mockResolvedValue(['face']);
  isEnrolled.mockResolvedValue(true);
  // `mockReset` also drops what an earlier test arranged, such as `broken`, and the recorded calls
  // that some tests assert on.
  confirm.mockReset().mockResolvedValue(true);
  readCredentials.mockReset().mockResolvedValue(ben);
  keepCredentials.mockReset().mockResolvedValue();
  jest.spyOn(credentialStore, 'remove').mockResolvedValue();
  await keyValueStore.remove(StorageKeys.BIOMETRIC_UNLOCK_USER_SETTINGS);
  jest.spyOn(webSession, 'open').mockResolvedValue({ type: 'dismiss' });
  await store.dispatch(actions.clearAuth());
});

describe('at launch', () => {
  it.each<[when: string, state: string, arrange: () => unknown]>([
    ['with a kept password', 'on credentials locked', () => {}],
    ['without one', '', () => readCredentials.mockResolvedValue(null)],
    [
      'with one that is too short',
      '',
      () => readCredentials.mockResolvedValue({ ...ben, password: '1234567' }),
    ],
    ['without enrolled biometrics', '', () => isEnrolled.mockResolvedValue(false)],
    ['on a broken phone, unlock off', '', () => readCredentials.mockImplementation(broken)],
    [
      'on a broken phone, unlock on',
      'on locked',
      async () => {
        // An unreadable password leaves its usability unknown, so the stored choice decides: on
        // and locked with 'true', neither without it.
        readCredentials.mockImplementation(broken);
        await keyValueStore.set(StorageKeys.BIOMETRIC_UNLOCK_USER_SETTINGS, 'true');
      },
    ],
    [
      'with unlock on and the enrolment gone',
      'locked',
      async () => {
        // Without enrolment the unlock is off, yet the stored choice still locks the app.
        isEnrolled.mockResolvedValue(false);
        await keyValueStore.set(StorageKeys.BIOMETRIC_UNLOCK_USER_SETTINGS, 'true');
      },
    ],
  ])('%s: %s', async (_, state, arrange) => {
    // Must come before `start`, because the lock reads the phone and the stored choice while it
    // initializes.
    await arrange();
    const lock = await start();
    expect(stateOf(lock)).toBe(state);
    expect(lock.getState().initialized).toBe(true);
  });
});

describe('a password', () => {
  it('that is correct is stored, is URL-encoded in the request, and re-enables biometric unlock after a wrong one', async () => {
    const lock = await start();
    const { handleROPC } = lock.operations;
    refuse();
    await expect(handleROPC('a b+c@patients.example', 'wrong', true)).rejects.toThrow('Access denied');
    // Only "on" has gone: the refusal suspends biometric unlock but leaves the stored password and
    // the lock itself alone.
    expect(stateOf(lock)).toBe('credentials locked');
    expect(keepCredentials).not.toHaveBeenCalled();

    const request = accept();
    await handleROPC('a b+c@patients.example', 'Sunny-Day-2026', true);
    // The space must become %20 and the plus %2B, since a bare plus in a form body means a space.
    // The closing ampersand shows that the username ends there.
    expect(request.mock.lastCall?.[1]?.body).toContain('username=a%20b%2Bc%40patients.example&');
    expect(keepCredentials.mock.calls).toEqual([[{ ...ben, username: 'a b+c@patients.example' }]]);
    // Still locked, because `handleROPC` only fetches tokens and ends the suspension; unlocking is
    // left to `attemptUnlock` and `unlockAfterSignIn`.
    expect(stateOf(lock)).toBe('on credentials locked');
  });

  it('that was wrong disables biometric unlock only until the next sign-in of any kind', async () => {
    const lock = await start();
    refuse();
    await expect(lock.operations.handleROPC(ben.username, 'wrong', true)).rejects.toThrow('Access denied');
    // Ends the suspension without a password being typed, and unlocks. The stored username matches
    // the email, so the credentials stay.
    await lock.unlockAfterSignIn(ben.username);
    expect(stateOf(lock)).toBe('on credentials');
  });

  it('that was lost leaves the app locked at launch, and biometric unlock off until it is typed again', async () => {
    readCredentials.mockResolvedValue(null);
    await keyValueStore.set(StorageKeys.BIOMETRIC_UNLOCK_USER_SETTINGS, 'true');
    const lock = await start();
    // The choice is 'true' and biometrics are enrolled, but no password is stored, so the lock
    // starts suspended. That is why the accepted password below turns unlock on again.
    expect(stateOf(lock)).toBe('locked');
    accept();
    await lock.operations.handleROPC(ben.username, ben.password, true);
    expect(stateOf(lock)).toBe('on credentials locked');
  });

  it.each([
    ['accepted', () => accept()],
    ['refused', () => refuse()],
  ])('that is %s after its patient has signed out changes nothing', async (_, respond) => {
    const lock = await start();
    await signIn();
    const request = respond();
    const settled = jest.fn();
    // Not awaited: the sign-out has to happen while the request is under way, and the promise is
    // expected never to settle.
    lock.operations.handleROPC(ben.username, ben.password, true).then(settled, settled);
    await store.dispatch(actions.clearAuth());
    // Gives the response time to arrive, so that the checks below don't pass merely because it was
    // still pending.
    await jest.advanceTimersByTimeAsync(50);
    expect(request).toHaveBeenCalled();
    expect(settled).not.toHaveBeenCalled();
    expect(keepCredentials).not.toHaveBeenCalled();
    expect(stateOf(lock)).toBe('on credentials locked');
  });

  it.each([
    ['another refusal', () => refuse('invalid_grant')],
    ['an answer without tokens', () => tokens(200, {})],
  ])('fails with %s', async (_, arrange) => {
    const lock = await start();
    arrange();
    await expect(lock.operations.handleROPC(ben.username, ben.password, true)).rejects.toThrow();
    expect(keepCredentials).not.toHaveBeenCalled();
    // Only an `access_denied` refusal suspends biometric unlock; other failures say nothing about
    // the password, so the state is as at launch.
    expect(stateOf(lock)).toBe('on credentials locked');
  });

  it('unlocks the app even if the device can’t store it, and reports the failure when not locked', async () => {
    const { operations } = await start();
    keepCredentials.mockImplementation(broken);
    accept();
    await expect(operations.handleROPC(ben.username, ben.password, true)).resolves.toBeTruthy();
    // While locked, the storage error was swallowed so that the patient could get in. Once
    // unlocked, the same error reaches the caller.
    operations.setIsLocked(false);
    // Needs a fresh response, as a `Response` body can be read only once.
    accept();
    await expect(operations.handleROPC(ben.username, ben.password, true)).rejects.toThrow('broken');
  });
});

describe('the prompt', () => {
  it('keeps the app locked until it succeeds', async () => {
    const lock = await start();
    await signIn();
    confirm.mockResolvedValue(false);
    expect(await lock.operations.attemptUnlock()).toBe(false);
    expect(stateOf(lock)).toBe('on credentials locked');
    confirm.mockResolvedValue(true);
    // The patient is already signed in, so a confirmed prompt unlocks without asking for new
    // tokens.
    expect(await lock.operations.attemptUnlock()).toBe(true);
    expect(stateOf(lock)).toBe('on credentials');
  });

  it('signs a guest in with the stored password, and isn’t shown without one', async () => {
    const lock = await start();
    accept();
    expect(await lock.operations.attemptUnlock()).toBe(true);
    expect(selectors.emailSelector(store.getState())).toBe(ben.username);

    await store.dispatch(actions.clearAuth());
    // Clears the call made by the first prompt, so that the last check sees only the second
    // launch.
    confirm.mockClear();
    readCredentials.mockResolvedValue(null);
    // A new launch is needed, because the first lock still remembers that it has credentials.
    expect(await (await start()).operations.attemptUnlock()).toBe(false);
    expect(confirm).not.toHaveBeenCalled();
  });
});

it('deletes a stored password that belongs to a different patient', async () => {
  const lock = await start();
  // The comparison ignores case, so this is still the same patient and the password is kept.
  await lock.unlockAfterSignIn('BEN@patients.example');
  expect(stateOf(lock)).toBe('on credentials');
  // A different email switches biometric unlock off and removes the stored password, while the app
  // stays unlocked for the new patient.
  await lock.unlockAfterSignIn('maximiliana@patients.example');
  expect(stateOf(lock)).toBe('');
  expect(credentialStore.remove).toHaveBeenCalled();
});
