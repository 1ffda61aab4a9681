import assert from 'node:assert/strict';
import { execSync } from 'node:child_process';
import { cpSync, mkdtempSync, readFileSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import { after, before, test } from 'node:test';

const INPUTS = [
  ...['package.json', 'app.json', 'app.config.js', 'scripts/missingSettings.js'],
  ...['plugins', 'src/asset/app', 'device/native'],
];

const PERMISSIONS = [
  'ACCESS_COARSE_LOCATION',
  'ACCESS_FINE_LOCATION',
  'AD_ID',
  'BLUETOOTH_CONNECT',
  'CAMERA',
  'INTERNET',
  'MODIFY_AUDIO_SETTINGS',
  'READ_CALENDAR',
  'READ_EXTERNAL_STORAGE',
  'READ_PHONE_STATE',
  'RECORD_AUDIO',
  'USE_BIOMETRIC',
  'USE_FINGERPRINT',
  'VIBRATE',
  'WRITE_CALENDAR',
  'WRITE_EXTERNAL_STORAGE',
];

const copy = mkdtempSync(join(tmpdir(), 'native-projects-'));
const read = (file: string) => readFileSync(join(copy, file), 'utf8');
const run = (command: string, cwd: string) =>
  execSync(command, {
    cwd,
    encoding: 'utf8',
    env: { ...process.env, EXPO_OFFLINE: '1', CI: '1', EXPO_PUBLIC_APP_LINK_HOST: 'app.example' },
  });

before(() => {
  for (const input of INPUTS) cpSync(input, join(copy, input), { recursive: true });
  symlinkSync(resolve('node_modules'), join(copy, 'node_modules'));
  run('npx expo prebuild --no-install', copy);
});
after(() => rmSync(copy, { recursive: true }));

test('both native projects start the app by the name that it registers', () => {
  assert.match(read('ios/koloMobile/AppDelegate.swift'), /withModuleName: "koloMobile"/);
  assert.match(read('android/app/src/main/java/com/vozuridedidav/mobile/MainActivity.kt'), /= "koloMobile"/);
});

test('Android requests only permissions that the app uses, and leaves push to expo-notifications', () => {
  const tags =
    read('android/app/src/main/AndroidManifest.xml').match(/<(uses-permission|service) [^>]*>/g) ?? [];
  const namesOf = (some: string[]) => some.map(tag => tag.match(/name="[^"]*\.(\w+)"/)?.[1]).sort();
  const isRemoved = (tag: string) => tag.includes('tools:node="remove"');
  assert.deepEqual(namesOf(tags.filter(tag => !isRemoved(tag))), PERMISSIONS);
  assert.ok(namesOf(tags.filter(isRemoved)).includes('CountlyMessagingService'));
});

test('e-mailed links open the app', () => {
  const paths = read('android/app/src/main/AndroidManifest.xml').match(
    /(?<=host="app\.example" android:pathPrefix=")[^"]+/g,
  );
  assert.deepEqual(paths, ['/passwordReset', '/emailVerification/', '/page/app']);
  assert.match(read('ios/koloMobile/koloMobile.entitlements'), /applinks:app\.example/);
  assert.match(
    read('android/app/src/main/java/com/vozuridedidav/mobile/MainActivity.kt'),
    /override fun onNewIntent/,
  );
});

test('Android’s icon starts the activity that leaves an open web page open', () => {
  const starters = read('android/app/src/main/AndroidManifest.xml')
    .split('<activity ')
    .filter(activity => activity.includes('category.LAUNCHER'));
  assert.deepEqual(
    starters.map(activity => activity.match(/(?<=name=")[^"]+/)?.[0]),
    ['.BrowserLauncherActivity'],
  );
});

test('the App Store gets a purpose or reason for what the packages could read', () => {
  assert.match(read('ios/koloMobile/Info.plist'), /NSMotionUsage.*NSRemindersFullAccessUsage/s);
  assert.match(read('ios/koloMobile/PrivacyInfo.xcprivacy'), /CategoryDiskSpace/);
});

test('every native module is linked, and only once', () => {
  // The command exits with 0 whatever it finds.
  assert.match(run('npx expo-modules-autolinking verify', '.'), /Everything is fine/);
});
