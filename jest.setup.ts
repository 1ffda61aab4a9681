import 'react-native-gesture-handler/jestSetup';

// The native modules are mocked as an empty phone; a test that needs more mocks it itself.
jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
jest.mock('expo-notifications', () => ({
  getPermissionsAsync: async () => ({ granted: false, canAskAgain: true }),
  requestPermissionsAsync: async () => ({ granted: false, canAskAgain: false }),
  getDevicePushTokenAsync: async () => ({ data: 'device-token' }),
  getLastNotificationResponse: () => null,
  addPushTokenListener: jest.fn(),
  addNotificationReceivedListener: jest.fn(),
  addNotificationResponseReceivedListener: jest.fn(),
  unregisterForNotificationsAsync: async () => undefined,
  dismissAllNotificationsAsync: async () => undefined,
}));
jest.mock('react-native-maps', () => ({ __esModule: true, default: 'MapView', Marker: 'Marker' }));
jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));
jest.mock('@react-native-firebase/analytics', () => ({}));
jest.mock('@react-native-firebase/crashlytics', () => ({}));
jest.mock('@react-native-firebase/perf', () => ({}));
jest.mock('countly-sdk-react-native-bridge', () => ({}));
jest.mock('countly-sdk-react-native-bridge/CountlyConfig', () => class {});
jest.mock('expo-crypto', () => {
  const { createHash, randomBytes } = require('node:crypto');
  return {
    CryptoDigestAlgorithm: { SHA256: 'SHA-256' },
    digest: async (_: string, bytes: Uint8Array) => createHash('sha256').update(bytes).digest(),
    getRandomBytes: (length: number) => new Uint8Array(randomBytes(length)),
    randomUUID: () => require('node:crypto').randomUUID(),
  };
});
