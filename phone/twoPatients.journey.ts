import { alerts, credentialStore, files, keyValueStore } from '@wren/device';
import { DeviceEventEmitter } from 'react-native';
import {
  comeBackAfter,
  fill,
  launchWithUnlock,
  openFeature,
  phone,
  press,
  pressInAlert,
  samplePatients,
  screen,
  see,
  storedFiles,
  waitFor,
} from './app';

const { ben, maximiliana } = samplePatients;

const storedValues = async () =>
  (await Promise.all((await keyValueStore.keys()).map(keyValueStore.get))).join();

test('a patient who signs in at the lock gets no draft, alert, notification, file, cookie or password of the last one', async () => {
  const recognises = await launchWithUnlock(maximiliana);
  await press(/My health/);
  await press(/Test results/);
  await press(/Lipid panel/);
  await press('View results in PDF');
  await waitFor(() => expect(phone.opened).toHaveLength(1));
  await waitFor(async () => expect(await storedValues()).toContain('Lipid panel'));
  await press('Back');
  await press('Back');

  await openFeature('Messaging');
  await press(/Before your next visit/);
  await fill('Type your message...', 'A draft of hers');
  await press('Back');
  await pressInAlert('Cancel');
  expect(screen.getByDisplayValue('A draft of hers')).toBeOnTheScreen();

  phone.cookies.add('session of a visit page');
  phone.notifications.push('Her test results are in');
  recognises.mockResolvedValue(false);
  DeviceEventEmitter.emit('change', 'background');
  void files.view(phone.opened[0]);
  comeBackAfter(6);
  alerts.show('Her late alert');
  await press('Sign in');
  await fill('Email address', ben.email);
  await fill('Password', ben.password);
  await press('Sign in');
  await waitFor(async () => expect(await credentialStore.get()).toBeNull());
  await see('Book a visit');
  await press(/My account/);
  await screen.findByRole('button', { name: /Ben Ortega/ });

  expect(screen.queryByDisplayValue('A draft of hers', { includeHiddenElements: true })).toBeNull();
  expect(phone.alerts).toEqual([]);
  expect(phone.opened).toHaveLength(1);
  expect([...storedFiles.keys()]).toEqual([]);
  expect([...phone.cookies]).toEqual([]);
  expect(phone.notifications).toEqual([]);
  expect(await storedValues()).not.toMatch(/Maximiliana|Lipid panel/i);
});
