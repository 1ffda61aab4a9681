const compiled = [
  '(jest-)?react-native',
  '@react-native(-community)?',
  '@react-native-firebase',
  'expo(nent)?',
  '@expo(nent)?/.*',
  '@expo-google-fonts/.*',
  'react-navigation',
  '@react-navigation/.*',
  'react-redux',
  '@wren',
  'countly-sdk-react-native-bridge',
  'apollo-upload-client',
  '@noble',
];

module.exports = {
  preset: 'jest-expo/ios',
  testMatch: ['**/*.test.{ts,tsx}'],
  testPathIgnorePatterns: ['/node_modules/', '/dist/', '/e2e/'],
  modulePathIgnorePatterns: ['<rootDir>/dist'],
  transformIgnorePatterns: [`node_modules/(?!(${compiled.join('|')}))`],
  testTimeout: 20_000,
  setupFilesAfterEnv: ['./jest.setup.ts'],
};
