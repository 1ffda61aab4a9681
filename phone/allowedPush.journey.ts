import { act } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';
import { keepSignedIn, launch, phone, press, samplePatients, screen, see, waitFor, world } from './app';

test('notifications that are allowed in the phone’s settings reach the patient without a restart', async () => {
  phone.allowsNotifications = false;
  await keepSignedIn(samplePatients.ben);
  await launch();
  await press(/My account/);
  await press('Notifications');
  await see(/Push notifications are currently disabled/);
  DeviceEventEmitter.emit('change', 'background');
  phone.allowsNotifications = true;
  await act(async () => void DeviceEventEmitter.emit('change', 'active'));
  await waitFor(async () => expect(await world.notifications.registrations()).toHaveLength(1));
  expect(screen.queryByText('No device token available')).toBeNull();
});
