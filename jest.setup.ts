// The phone's modules answer like an empty phone; a test that needs more of one says so itself.
jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
