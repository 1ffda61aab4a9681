const { getDefaultConfig } = require('expo/metro-config');

// Settings are written into the compiled modules, so modules compiled with others must not be reused.
const settings = Object.entries(process.env)
  .filter(([name]) => name.startsWith('EXPO_PUBLIC_'))
  .sort();

module.exports = { ...getDefaultConfig(__dirname), cacheVersion: JSON.stringify(settings) };
