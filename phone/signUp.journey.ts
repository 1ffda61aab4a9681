import { act } from '@testing-library/react-native';
import { AccessibilityInfo, DeviceEventEmitter } from 'react-native';
import { fill, fireEvent, launchNewApp, openScreen, press, screen, see, signIn, waitFor, world } from './app';

const ada = { email: 'ada.quill@patients.example', password: 'Rainy.Day.2027' };

test('a new patient signs up, verifies phone number and e-mail address, and changes the password', async () => {
  await launchNewApp();
  await press('Create an account');
  await fill('First name', 'Ada');
  await fill('Last name', 'Quill');
  await fill('Date of birth', '04/21/1987');
  await fill('Mobile number', '6025550100');
  await press(/^Legal sex/, 'spinbutton');
  await press('Female');
  await waitFor(() => expect(screen.queryByText('Male')).toBeNull());
  fireEvent.changeText(screen.getByLabelText('Street address'), '55 North Center');
  await press(/^55 North Center Street/);
  await fill('Email', ada.email);
  await fill('Password', ada.password);
  await fill('Confirm Password', ada.password);
  await press(/^I certify/, 'checkbox');
  await press('Continue');
  await see('Account created');
  await signIn(ada);

  await see('Set up verification');
  // The form starts anew when the account's number arrives.
  await screen.findByDisplayValue('6025550100');
  // As the phone suggests it.
  await fill('Phone number', '(602) 555-0100');
  await press('Continue');
  const readOut = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions');
  await fill('Code', '654321');
  await press('Continue');
  await waitFor(() => expect(readOut).toHaveBeenCalledWith('Code invalid', { queue: true }));
  await fill('Code', '123456');
  await press('Continue');
  await see('Email verification sent');
  const [{ link }] = await world.inbox.messages();
  act(() => void DeviceEventEmitter.emit('url', { url: link?.address }));
  await press('Finish');
  await see('Book a visit');

  openScreen('ConfirmForgotPassword');
  await fill('New password', 'Grüße.2028');
  await fill('Confirm password', 'Grüße.2028');
  await press('Change password');

  await waitFor(async () => expect((await world.patients.find(ada.email))?.password).toBe('Grüße.2028'));
  const [signUp] = await world.traffic.requests('CreatePatient');
  expect(signUp.body).toMatchObject({ input: { deviceId: 'device-id', linkedPhoneNumber: '6025550100' } });
  expect(await world.patients.find(ada.email)).toMatchObject({
    emailVerificationStatus: 'approved',
    phoneVerificationStatus: 'approved',
  });
});
