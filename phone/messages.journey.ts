import { act } from '@testing-library/react-native';
import { DeviceEventEmitter, Platform } from 'react-native';
import { comeBackAfter, fill, launchSignedIn, openFeature, press, samplePatients, see, world } from './app';

test('a patient replies to the care team, and finds its answer on return to the app', async () => {
  await launchSignedIn(samplePatients.ben);
  await openFeature('Messaging');
  await press(/Welcome/);
  await fill('Type your message...', 'Thank you');
  if (Platform.OS === 'ios') {
    const endCoordinates = { screenY: 500, height: 344 };
    act(() => void DeviceEventEmitter.emit('keyboardWillShow', { endCoordinates }));
    await press('Done');
  }
  await press('Send');
  await see('Message sent. Expect a reply in 2 business days.');
  const [thread] = await world.messages.all(samplePatients.ben.email);
  expect(thread.entries.at(-1)).toMatchObject({ from: 'patient', text: 'Thank you' });

  await world.messages.answer(samplePatients.ben.email, thread.documentId, 'You’re welcome');
  comeBackAfter(1);
  await see('You’re welcome');
});
