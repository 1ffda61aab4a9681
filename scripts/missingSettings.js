// Lists what a build for real services lacks. The app would use the sandbox's sample in place of a missing setting.
const { readFileSync } = require('node:fs');
const { join } = require('node:path');

const SETTINGS_FILES = ['src/core/settings.ts', 'mobile-bridge/src/settings.ts'];

/** Without them something is off, or has a default that is right for patients too. */
const OPTIONAL = [
  'EXPO_PUBLIC_APPCENTER_BUILD_ID',
  'EXPO_PUBLIC_APPLE_MAPS_HOST',
  'EXPO_PUBLIC_DEV_MODE',
  'EXPO_PUBLIC_GOOGLE_MAPS_HOST',
  'EXPO_PUBLIC_GOOGLE_PLAY_LINK',
  'EXPO_PUBLIC_TERMS_FONT_HOST',
  'EXPO_PUBLIC_TERMS_FONT_STYLESHEET',
  'EXPO_PUBLIC_WRN_SCHEDULER',
];

/** Without the address of either endpoint it is a build for the sandbox, which needs no settings. */
const missingSettings = env => {
  if (!env.EXPO_PUBLIC_HOST_ENDPOINT && !env.EXPO_PUBLIC_SERVICE_LAYER_ENDPOINT) return [];
  const code = SETTINGS_FILES.map(file => readFileSync(join(__dirname, '..', file), 'utf8')).join();
  const names = new Set(code.match(/(?<=process\.env\.)EXPO_PUBLIC_\w+/g));
  return [...names].filter(name => !env[name] && !OPTIONAL.includes(name)).sort();
};

module.exports = { missingSettings };
