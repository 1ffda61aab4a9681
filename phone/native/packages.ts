/*
 * Mocks of packages that are thin wrappers around native code. A journey finds a view by its name and fires
 * its events.
 */

jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
jest.mock('@react-native-community/datetimepicker', () => 'DateTimePicker');
jest.mock('@react-native-firebase/analytics', () => ({}));
jest.mock('@react-native-firebase/crashlytics', () => ({}));
jest.mock('@react-native-firebase/perf', () => ({}));
jest.mock('countly-sdk-react-native-bridge', () => require('./countly').Countly);
jest.mock('countly-sdk-react-native-bridge/CountlyConfig', () => require('./countly').CountlyConfig);
jest.mock('expo-file-system', () => require('./fileSystem'));
jest.mock('expo-print', () => require('./fileSystem'));
jest.mock('lottie-react-native', () => 'LottieView');
jest.mock('react-native-maps', () => ({ __esModule: true, default: 'MapView', Marker: 'Marker' }));
jest.mock('react-native-pager-view', () => require('./PagerView').PagerView);
jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));
