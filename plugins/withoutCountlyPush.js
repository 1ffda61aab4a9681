const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

/** Firebase delivers to one service only, and Countly's has priority over that of expo-notifications. */
const SERVICE = 'ly.count.android.sdk.react.CountlyMessagingService';

module.exports = config =>
  withAndroidManifest(config, native => {
    const manifest = AndroidConfig.Manifest.ensureToolsAvailable(native.modResults);
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(manifest);
    const others = (application.service ?? []).filter(service => service.$['android:name'] !== SERVICE);
    application.service = [...others, { $: { 'android:name': SERVICE, 'tools:node': 'remove' } }];
    return native;
  });
