/*
 * Per-build config that stays out of the repository: the Firebase config files and the app link host. Only a
 * build for the sandbox can do without the links; a native build needs the Firebase files (see device/README.md).
 */
const { missingSettings } = require('./scripts/missingSettings');

const { EXPO_PUBLIC_APP_LINK_HOST, GOOGLE_SERVICES_JSON, GOOGLE_SERVICES_PLIST } = process.env;

const withFirebase = config => ({
  ...config,
  ios: { ...config.ios, googleServicesFile: GOOGLE_SERVICES_PLIST },
  android: { ...config.android, googleServicesFile: GOOGLE_SERVICES_JSON },
  plugins: [
    ...config.plugins,
    '@react-native-firebase/app',
    '@react-native-firebase/crashlytics',
    '@react-native-firebase/perf',
  ],
});

/**
 * The only links that do something in the app: reset links, confirmation links and the practice's own. iOS reads
 * them from the website instead (see docs/real-services.md).
 */
const LINK_PATHS = ['/passwordReset', '/emailVerification/', '/page/app'];

const withAppLinks = config => {
  const hosts = ['', 'dev.', 'uat.'].map(stage => stage + EXPO_PUBLIC_APP_LINK_HOST);
  return {
    ...config,
    ios: { ...config.ios, associatedDomains: hosts.map(host => `applinks:${host}`) },
    android: {
      ...config.android,
      intentFilters: [
        {
          action: 'VIEW',
          autoVerify: true,
          category: ['BROWSABLE', 'DEFAULT'],
          data: hosts.flatMap(host => LINK_PATHS.map(pathPrefix => ({ scheme: 'https', host, pathPrefix }))),
        },
      ],
    },
  };
};

const withAndroidMaps = config => ({
  ...config,
  plugins: [
    ...config.plugins,
    ['react-native-maps', { androidGoogleMapsApiKey: process.env.EXPO_PUBLIC_ANDROID_MAPS_KEY }],
  ],
});

// Every build reads this file: the web export, the phones' bundles and the native projects.
module.exports = ({ config }) => {
  const missing = missingSettings(process.env);
  if (missing.length) {
    const error = new Error(`A build for real services also needs these settings:\n${missing.join('\n')}`);
    // Expo prints an error of this name without a stack.
    error.name = 'ConfigError';
    throw error;
  }
  const parts = [
    ...(GOOGLE_SERVICES_JSON && GOOGLE_SERVICES_PLIST ? [withFirebase] : []),
    ...(EXPO_PUBLIC_APP_LINK_HOST ? [withAppLinks] : []),
    ...(process.env.EXPO_PUBLIC_ANDROID_MAPS_KEY ? [withAndroidMaps] : []),
  ];
  return parts.reduce((whole, withPart) => withPart(whole), config);
};
