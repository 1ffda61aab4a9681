/*
 * Checks when changePassword resolves or rejects, and what it writes to the credential store. The
 * mocked request serves both the password mutation and the sign-in that follows a lost answer, so
 * the order of the queued responses matters.
 */
import { type Credentials, credentialStore, request } from '@wren/device';
import { UnclearError } from '@wren/mobile-ui/src/useWrite/sendOnce';
import { koloAuth } from '#/core/session/tokenStore';
import { changePassword } from './changePassword';

jest.mock('../../../device/src/request', () => ({ request: jest.fn() }));

const NEW = 'Rainy.Day.2027';
/**
 * The capital B differs from the signed-in address below, so a match also proves that case is
 * ignored.
 */
const ben = { username: 'Ben@patients.example', password: 'Sunny-Day-2026' };
const signedIn = { email: 'ben@patients.example' };

/**
 * Every call gets the same Response, whose body can be read only once: a test that reads a second
 * answer has to queue another.
 */
const mockHostResponse = (errors: object[]) =>
  jest.mocked(request).mockResolvedValue(Response.json({ data: { updateUserPassword: { errors } } }));

const storing = (pair: Credentials | null) => {
  jest.spyOn(credentialStore, 'get').mockResolvedValue(pair);
  // The spy may exist already, so the reset drops the writes recorded by earlier tests.
  return jest.spyOn(credentialStore, 'set').mockReset().mockResolvedValue();
};

beforeEach(() => {
  jest.spyOn(koloAuth, 'getCurrent').mockResolvedValue({ accessToken: 'stored' } as never);
  mockHostResponse([]);
});

// The last column lists the arguments of each expected write; an empty list means that the store
// stays untouched.
it.each([
  ['it is stored', signedIn, ben, 'Bearer stored', [[{ ...ben, password: NEW }]]],
  ['none is stored', signedIn, null, 'Bearer stored', []],
  ['somebody else’s is stored', { email: 'walter@patients.example' }, ben, 'Bearer stored', []],
  ['a reset link may be for another account', { ...signedIn, resetToken: 'link' }, ben, 'Bearer link', []],
])('updates only its own account’s stored password: %s', async (_, account, pair, authorization, writes) => {
  const store = storing(pair);
  await changePassword(NEW, account);
  expect(jest.mocked(request).mock.lastCall?.[1]?.headers).toMatchObject({ authorization });
  expect(store.mock.calls).toEqual(writes);
});

it('rejects a refused password, and keeps the old credentials', async () => {
  const store = storing(ben);
  mockHostResponse([{ code: 400, message: 'Too weak' }]);
  await expect(changePassword(NEW, signedIn)).rejects.toThrow('Too weak');
  expect(store).not.toHaveBeenCalled();
});

const mockLostAnswer = () =>
  jest.mocked(request).mockRejectedValueOnce(new TypeError('Network request failed'));

it('asks after a lost answer whether the password works', async () => {
  const store = storing(ben);
  // The second request is the sign-in with the new password; its token proves that the change went
  // through.
  mockLostAnswer().mockResolvedValueOnce(Response.json({ access_token: 'new' }));
  await changePassword(NEW, signedIn);
  expect(store).toHaveBeenCalledWith({ ...ben, password: NEW });
});

it('can’t tell what a reset link did whose answer was lost, even if it is refused the second time', async () => {
  // Without an e-mail address there is no sign-in to try. The refusal below may only mean that the
  // first, unanswered attempt used up the link.
  const account = { resetToken: 'used' };
  mockLostAnswer();
  await expect(changePassword(NEW, account)).rejects.toThrow(UnclearError);
  mockHostResponse([{ code: 400, message: 'Used before' }]);
  await expect(changePassword(NEW, account)).rejects.toThrow(UnclearError);
});

it('resolves for an accepted password that the phone can’t store', async () => {
  storing(ben).mockRejectedValue(new Error('Keychain locked'));
  await expect(changePassword(NEW, signedIn)).resolves.toBeUndefined();
});
