const { withGradleProperties } = require('expo/config-plugins');

/** With the template's 2 GB, Android's lint runs out of memory in a release build. */
module.exports = config =>
  withGradleProperties(config, native => {
    const memory = native.modResults.find(({ key }) => key === 'org.gradle.jvmargs');
    memory.value = '-Xmx4096m -XX:MaxMetaspaceSize=1024m';
    return native;
  });
