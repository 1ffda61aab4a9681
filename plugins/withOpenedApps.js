const { withAndroidManifest } = require('expo/config-plugins');

/** Android only reveals the apps that the manifest declares queries for: phone, mail, SMS and maps. */
const SCHEMES = ['tel', 'mailto', 'sms', 'geo'];

const intentFor = scheme => ({
  action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }],
  data: [{ $: { 'android:scheme': scheme } }],
});

module.exports = config =>
  withAndroidManifest(config, native => {
    const { manifest } = native.modResults;
    const [queries = {}, ...others] = manifest.queries ?? [];
    const intent = [...(queries.intent ?? []), ...SCHEMES.map(intentFor)];
    manifest.queries = [{ ...queries, intent }, ...others];
    return native;
  });
