const { transformIgnorePatterns } = require('../jest.config');

const on = platform => ({
  displayName: platform,
  // The preset isn't found from a relative path.
  rootDir: `${__dirname}/..`,
  preset: `jest-expo/${platform}`,
  testMatch: ['<rootDir>/phone/*.journey.ts'],
  modulePathIgnorePatterns: ['<rootDir>/dist'],
  transformIgnorePatterns,
  setupFilesAfterEnv: ['<rootDir>/phone/native/index.ts'],
});

module.exports = {
  projects: [on('ios'), on('android')],
  globalSetup: '<rootDir>/support/startSandbox.js',
  globalTeardown: '<rootDir>/support/stopSandbox.js',
  testTimeout: 300_000,
  // The app's timers outlive the last journey.
  forceExit: true,
  silent: true,
};
