import { keyValueStore } from '@wren/device';
import { BackHandler, Platform } from 'react-native';
import StorageKeys from '../src/core/StorageKeys';
import {
  fill,
  keepSignedIn,
  launch,
  press,
  pressBackKey,
  samplePatients,
  screen,
  see,
  waitFor,
  world,
} from './app';

const { ben } = samplePatients;
const CHOICE = StorageKeys.BIOMETRIC_UNLOCK_USER_SETTINGS;

test('a phone that lost its biometrics asks for the password, and then insists on a mandatory update', async () => {
  await world.status.setVersion({ mandatoryVersion: '2.0.0' });
  await keepSignedIn(ben);
  await keyValueStore.set(CHOICE, 'true');
  await launch();
  await fill('Email address', ben.email);
  await fill('Password', ben.password);
  expect(screen.queryByText('Book a visit')).toBeNull();
  expect(await keyValueStore.get(CHOICE)).toBe('true');

  await press('Sign in');
  await see('Update available');
  await waitFor(async () => expect(await keyValueStore.get(CHOICE)).toBeNull());

  if (Platform.OS !== 'android') return;
  const exitApp = jest.spyOn(BackHandler, 'exitApp');
  pressBackKey();
  expect(exitApp).not.toHaveBeenCalled();
  await see('Update available');
});
