import { act } from '@testing-library/react-native';
import { credentialStore } from '@wren/device';
import { DeviceEventEmitter } from 'react-native';
import { expectScreen, keepSignedIn, launch, phone, samplePatients, waitFor } from './app';
import { tapOn } from './native/expoModules';

const { ben } = samplePatients;

const leaveFor = (minutes: number) => {
  DeviceEventEmitter.emit('change', 'background');
  const now = Date.now;
  jest.spyOn(Date, 'now').mockImplementation(() => now() + minutes * 60_000);
};

test('a tap on a notification leads through the lock to its screen', async () => {
  phone.hasBiometrics = true;
  phone.launchedBy = { route: 'Messages' };
  await keepSignedIn(ben);
  await credentialStore.set({ username: ben.email, password: ben.password });
  await launch();
  await expectScreen('MessagesScreen');
  expect(phone.recognitions).toBe(1);

  await act(async () => leaveFor(6));
  // The tap is reported before the app is in the foreground, where it locks.
  await act(async () => {
    DeviceEventEmitter.emit('onDidReceiveNotificationResponse', tapOn({ route: 'FaqStack' }));
    await new Promise(resolve => setTimeout(resolve, 50));
  });
  await act(async () => void DeviceEventEmitter.emit('change', 'active'));
  await waitFor(() => expect(phone.recognitions).toBe(2));
  await expectScreen('FaqHome');
});
