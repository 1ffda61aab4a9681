const { WarningAggregator, withPodfile } = require('expo/config-plugins');

/**
 * Firebase's default, Swift Package Manager, needs dynamic linking, which React Native's pods don't support.
 */
const SETTING = '$RNFirebaseDisableSPM = true\n';

module.exports = config =>
  withPodfile(config, native => {
    if (!native.ios?.googleServicesFile) {
      const advice =
        'Set GOOGLE_SERVICES_PLIST and GOOGLE_SERVICES_JSON: the Crashlytics build phase needs them.';
      WarningAggregator.addWarningIOS('googleServicesFile', advice);
    }
    const { modResults } = native;
    if (!modResults.contents.includes(SETTING)) modResults.contents = SETTING + modResults.contents;
    return native;
  });
