import AsyncStorage from '@react-native-async-storage/async-storage';
import { encryptedStore } from './encryptedStore';

/** Rejects the keys and sizes that phones reject. */
const mockKept = new Map<string, string>();
const mockBreaksAt = { write: Number.POSITIVE_INFINITY };

jest.mock('expo-secure-store', () => ({
  getItemAsync: async (key: string) => mockKept.get(key) ?? null,
  setItemAsync: async (key: string, value: string) => {
    if (!/^[\w.-]+$/.test(key)) throw new Error(`Invalid key ${key}`);
    if (Buffer.byteLength(value) > 2048) throw new Error('Value too large');
    mockBreaksAt.write -= 1;
    if (mockBreaksAt.write < 0) throw new Error('The phone was switched off');
    mockKept.set(key, value);
  },
  deleteItemAsync: async (key: string) => void mockKept.delete(key),
}));
jest.mock('@react-native-async-storage/async-storage', () =>
  jest.requireActual('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);

const KEY = 'KOLO::AUTH_KEY';

beforeEach(() => {
  mockKept.clear();
  mockBreaksAt.write = Number.POSITIVE_INFINITY;
});

test.each([
  ['an empty text', ''],
  ['one line', 'secret'],
  ['tokens of several kB', 'eyJhbGciOi'.repeat(900)],
  ['letters of four bytes', '💊'.repeat(1200)],
])('round-trips %s', async (_, value) => {
  await encryptedStore.set(KEY, 'an older and longer text'.repeat(200));
  await encryptedStore.set(KEY, value);
  expect(await encryptedStore.get(KEY)).toBe(value);
  expect(await encryptedStore.get('KOLO_003a_003aAUTH')).toBeNull();
  await encryptedStore.remove(KEY);
  expect(await encryptedStore.get(KEY)).toBeNull();
  expect([...mockKept]).toEqual([]);
});

test('an interrupted write rejects and keeps the old value', async () => {
  await encryptedStore.set(KEY, 'old'.repeat(1000));
  mockBreaksAt.write = 2;
  await expect(encryptedStore.set(KEY, 'new'.repeat(1000))).rejects.toThrow('switched off');
  expect(await encryptedStore.get(KEY)).toBe('old'.repeat(1000));
});

test('a read during two writes returns one of the two values', async () => {
  const texts = ['first'.repeat(500), 'second'.repeat(900)];
  const writes = texts.map(text => encryptedStore.set(KEY, text));
  expect(texts).toContain(await encryptedStore.get(KEY));
  await Promise.all(writes);
  expect(await encryptedStore.get(KEY)).toBe(texts[1]);
});

test('the secrets of a deleted app aren’t those of the next installation', async () => {
  await encryptedStore.set(KEY, 'the last owner’s');
  await AsyncStorage.clear();
  jest.resetModules();
  const { encryptedStore: reinstalled } = require('./encryptedStore');
  expect(await reinstalled.get(KEY)).toBeNull();
});
