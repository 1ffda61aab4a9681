// biome-ignore lint/correctness/useReactNativePlatformComponents: only the Android run uses it
import { DeviceEventEmitter, PermissionsAndroid, Platform } from 'react-native';
import {
  fill,
  fireEvent,
  launchSignedIn,
  press,
  pressTwice,
  samplePatients,
  screen,
  see,
  seeNo,
  waitFor,
  world,
} from './app';

const { maximiliana } = samplePatients;

const passAndroidPermissions = async () => {
  jest.spyOn(Platform, 'Version', 'get').mockReturnValue(31);
  const grant = (bluetooth: string) =>
    jest.spyOn(PermissionsAndroid, 'requestMultiple').mockResolvedValue({
      'android.permission.READ_PHONE_STATE': 'granted',
      'android.permission.BLUETOOTH_CONNECT': bluetooth,
    } as never);
  grant('denied');
  await press('Start visit');
  await see(/The 'Bluetooth' permission is currently disabled/);
  expect(screen.getByRole('button', { name: 'Start visit' })).toBeDisabled();
  expect(await world.traffic.requests('/telehealth/joinWaitingRoom')).toEqual([]);

  grant('granted');
  jest.spyOn(PermissionsAndroid, 'check').mockResolvedValue(true);
  DeviceEventEmitter.emit('change', 'active');
  await seeNo(/permission is currently disabled/);
};

const continueFrom = async (title: string | RegExp) => {
  await see(title);
  await press('Continue');
};

test('a patient goes from home through a self-paid video visit', async () => {
  await launchSignedIn(maximiliana);
  await press(/Virtual urgent care/);
  await press('I have read and agree to the Terms of Use');
  await press('Continue');
  await continueFrom('Help with common conditions');
  await press('Use my current location');
  // Until the phone's state is known, the patient would be asked to confirm it.
  await world.traffic.fail('/telehealth/getProviderDetail', { delay: 1000 });
  await press(/Priya Raman/);
  await press('Select provider');
  await fill('Reason', 'A sore throat');
  await press('Continue');
  await press('Not now');
  const privacyConsent = await screen.findByRole('checkbox', { name: /I acknowledge/ });
  if (Platform.OS === 'ios') fireEvent(privacyConsent, 'accessibilityTap');
  else fireEvent(privacyConsent, 'accessibilityAction', { nativeEvent: { actionName: 'activate' } });
  await press('Continue');
  await continueFrom('Diabetes');
  await continueFrom('Penicillin');
  await continueFrom('Are you currently taking any medications?');
  await fill('Weight', '151');
  await press('Continue');
  await press(/Copper State Pharmacy/);
  await fill('Phone number', '6025550199');
  await press('Continue');
  await see('Add a guest');
  await press('Not now');
  await press('I will pay myself');

  await see('Your cost today: $79.00');
  await press(/Visa - 1881/);
  await fill('Card number', '4242 4242 4242 4242');
  await fill('Expiration date', '12/99');
  await fill('CVV', '737');
  await press('Update credit card');
  await press(/^I certify/);
  if (Platform.OS === 'android') await passAndroidPermissions();
  await pressTwice('Start visit', '/telehealth/joinWaitingRoom');

  const page = await waitFor(() => screen.UNSAFE_getByType('WebView' as never));
  expect(await world.traffic.requests('/telehealth/joinWaitingRoom')).toHaveLength(1);
  expect(await world.telehealth.held(maximiliana.email)).toMatchObject({
    card: { last4Digits: '4242' },
    openVisit: { providerId: 'raman', reason: 'A sore throat', callbackNumber: '6025550199' },
  });
  const lastEvent = { eventName: 'visitDidComplete', visitSuccessful: 'TRUE' };
  fireEvent(page, 'message', {
    nativeEvent: { url: page.props.source.uri, data: JSON.stringify(lastEvent) },
  });
  await see('Book a visit');
});
