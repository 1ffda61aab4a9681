/*
 * Checks how token records are judged, stored and decoded, including when storage fails or holds
 * unreadable text. A map takes the place of the encrypted storage and is emptied before each test,
 * so a test can plant raw text under the key or make a single operation fail.
 */
import { encryptedStore } from '@wren/device';
import StorageKeys from '#/core/StorageKeys';
import { recordFor } from './phone.fixture';
import { AuthUtil, koloAuth } from './tokenStore';

const kept = new Map<string, string>();

beforeEach(() => {
  kept.clear();
  // Only a missing key becomes null. An empty string is passed on as it is, because the store
  // writes one when it can't remove a record.
  jest.spyOn(encryptedStore, 'get').mockImplementation(async key => kept.get(key) ?? null);
  jest.spyOn(encryptedStore, 'set').mockImplementation(async (key, value) => void kept.set(key, value));
  jest.spyOn(encryptedStore, 'remove').mockImplementation(async key => void kept.delete(key));
});

const after = (milliseconds: number) => new Date(Date.now() + milliseconds).toISOString();

test('a record counts as usable while more than 5 minutes of it remain', async () => {
  // The clock must stand still, since one millisecond separates the first two rows: exactly
  // 300,000 ms left counts as close to expiry, 300,001 doesn't. An empty expiry parses to NaN, for
  // which the comparison is false, so `checkIsTokenValid` tests for it separately.
  jest.useFakeTimers();
  const record = recordFor('ada');
  for (const [expiresAt, isClose, isUsable] of [
    [after(300_000), true, false],
    [after(300_001), false, true],
    [after(-1), true, false],
    ['', false, false],
  ] as const) {
    await koloAuth.replace({ ...record, expiresAt });
    expect(await koloAuth.isTokenCloseToExpired()).toBe(isClose);
    expect(await koloAuth.isTokenValid()).toBe(!isClose);
    expect(AuthUtil.checkIsTokenValid({ ...record, expiresAt })).toBe(isUsable);
  }
  jest.useRealTimers();
});

// The text `null` is valid JSON, but reading `accessToken` from it throws, so it ends in the same
// branch as text that can't be parsed.
test.each([
  ['nothing', undefined],
  ['an empty text', ''],
  ['no JSON', 'ada'],
  ['a token that can’t be decoded', JSON.stringify({ ...recordFor('ada'), accessToken: 'a.b.c' })],
  ['JSON of something else', 'null'],
])('%s in storage counts as no record', async (_, text) => {
  if (text !== undefined) kept.set(StorageKeys.AUTH_KEY, text);
  expect(await koloAuth.getCurrent()).toBeNull();
  expect(await koloAuth.isTokenValid()).toBe(false);
  // Reading also deletes what it couldn't decode. The fallback covers both a deleted entry and one
  // that never existed.
  expect(kept.get(StorageKeys.AUTH_KEY) ?? '').toBe('');
});

test('a failed storage read rejects and deletes nothing', async () => {
  const record = recordFor('ada');
  await koloAuth.replace(record);
  // Only the first read fails. The second shows that the record survived and that a failed step
  // doesn't block those queued after it.
  jest.spyOn(encryptedStore, 'get').mockRejectedValueOnce(new Error('locked'));
  await expect(koloAuth.getCurrent()).rejects.toThrow('locked');
  expect(await koloAuth.getCurrent()).toEqual(record);
});

test('a record that can’t be removed is overwritten', async () => {
  await koloAuth.replace(recordFor('ada'));
  // With removal failing, `clear` writes an empty string instead, which reads back as no record.
  jest.spyOn(encryptedStore, 'remove').mockRejectedValue(new Error('locked'));
  await koloAuth.clear();
  expect(await koloAuth.getCurrent()).toBeNull();
});

test('claims are decoded as UTF-8, and must include an expiry', () => {
  // An expiry of 0 is accepted and gives the start of 1970, as only a missing claim is an error.
  const { accessToken } = recordFor('zoë', 60, {
    exp: 0,
    email: 'zoë@example.org',
    linkedPhoneNumber: '6025550100',
  });
  expect(AuthUtil.parse(accessToken)).toMatchObject({
    userId: 'zoë',
    expiresAt: '1970-01-01T00:00:00.000Z',
    email: 'zoë@example.org',
    linkedPhoneNumber: '6025550100',
  });
  // `JSON.stringify` leaves out undefined values, so this token has no `exp` at all.
  expect(() => recordFor('ada', 60, { exp: undefined })).toThrow();
});
