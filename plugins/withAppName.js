const { withAppDelegate, withMainActivity } = require('expo/config-plugins');

/** The native projects launch the JS app as "main"; this app registers its own name. */
const rename = (file, before, name) => {
  const start = new RegExp(`(${before}\\s*)"main"`);
  if (!start.test(file.contents)) throw new Error(`${file.path} doesn't start the app as expected.`);
  return { ...file, contents: file.contents.replace(start, `$1"${name}"`) };
};

module.exports = config => {
  const withIos = withAppDelegate(config, native => ({
    ...native,
    modResults: rename(native.modResults, 'withModuleName:', native.name),
  }));
  return withMainActivity(withIos, native => ({
    ...native,
    modResults: rename(native.modResults, 'getMainComponentName\\(\\): String =', native.name),
  }));
};
