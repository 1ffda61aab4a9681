// The phone's modules answer like an empty phone; a test that needs more of one says so itself.
jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
jest.mock('expo-notifications', () => ({
  getPermissionsAsync: async () => ({ granted: false, canAskAgain: true }),
  requestPermissionsAsync: async () => ({ granted: false, canAskAgain: false }),
}));
jest.mock('@react-native-firebase/analytics', () => ({}));
jest.mock('@react-native-firebase/crashlytics', () => ({}));
jest.mock('@react-native-firebase/perf', () => ({}));
jest.mock('countly-sdk-react-native-bridge', () => ({}));
jest.mock('countly-sdk-react-native-bridge/CountlyConfig', () => class {});
