const { withMainActivity } = require('expo/config-plugins');

const CREATE = 'override fun onCreate(savedInstanceState: Bundle?) {';

/**
 * After Android has ended the app in the background, React Native would drop the link that brings the patient back, and
 * follow the one that had started the app a second time.
 */
const CODE = `override fun onNewIntent(intent: android.content.Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }

  ${CREATE}
    if (savedInstanceState != null) setIntent(android.content.Intent())`;

module.exports = config =>
  withMainActivity(config, native => {
    const { contents, path } = native.modResults;
    if (!contents.includes(CREATE)) throw new Error(`${path} doesn't start the app as expected.`);
    native.modResults.contents = contents.replace(CREATE, CODE);
    return native;
  });
