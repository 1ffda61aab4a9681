const { withMainActivity, withPlugins } = require('expo/config-plugins');

const IS_OLD_ANDROID = 'Build.VERSION.SDK_INT <= Build.VERSION_CODES.R';

/**
 * A patient who looks up the sign-in's code in their e-mails may come back by the app's icon. If that started `MainActivity`,
 * Android would close the page that waits for the code. So the icon starts an activity of its own, which leads there. Back
 * must then be told for every Android, not only the old ones, to leave the app open.
 */
module.exports = config => {
  const withIcon = withPlugins(config, [['expo-web-browser', { experimentalLauncherActivity: true }]]);
  return withMainActivity(withIcon, native => {
    const { contents, path } = native.modResults;
    if (!contents.includes(IS_OLD_ANDROID)) throw new Error(`${path} doesn't handle Back as expected.`);
    native.modResults.contents = contents.replace(IS_OLD_ANDROID, 'true');
    return native;
  });
};
