import assert from 'node:assert/strict';
import { execSync } from 'node:child_process';
import { cpSync, mkdtempSync, readFileSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import { after, before, test } from 'node:test';

const INPUTS = ['package.json', 'app.json', 'app.config.js', 'plugins', 'src/asset/app', 'device/native'];

const copy = mkdtempSync(join(tmpdir(), 'native-projects-'));
const read = (file: string) => readFileSync(join(copy, file), 'utf8');
const run = (command: string, cwd: string) =>
  execSync(command, { cwd, encoding: 'utf8', env: { ...process.env, EXPO_OFFLINE: '1', CI: '1' } });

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

test('every native module is linked, and only once', () => {
  // The command exits with 0 whatever it finds.
  assert.match(run('npx expo-modules-autolinking verify', '.'), /Everything is fine/);
});
