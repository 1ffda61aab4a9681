const { withPodfile } = require('expo/config-plugins');

/** Firebase's own way to bring its iPhone libraries asks for dynamic linking, which React Native's don't bear. */
const SETTING = '$RNFirebaseDisableSPM = true\n';

module.exports = config =>
  withPodfile(config, native => {
    const { modResults } = native;
    if (!modResults.contents.includes(SETTING)) modResults.contents = SETTING + modResults.contents;
    return native;
  });
