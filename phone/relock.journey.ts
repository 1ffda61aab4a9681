import { alerts } from '@wren/device';
import { Platform } from 'react-native';
import {
  comeBackAfter,
  fill,
  launchWithUnlock,
  openFeature,
  phone,
  press,
  samplePatients,
  screen,
  see,
  storedFiles,
  waitFor,
  world,
} from './app';

const { maximiliana } = samplePatients;

test('what arrives behind the lock waits for the patient, who goes on where they were', async () => {
  const recognises = await launchWithUnlock(maximiliana);
  const lock = async () => {
    recognises.mockResolvedValue(false);
    comeBackAfter(6);
    await see('Welcome to');
  };
  const unlock = async () => {
    recognises.mockResolvedValue(true);
    await press('Sign in');
  };

  await openFeature('billsAndPayment');
  await press(/^View PDF/);
  await waitFor(() => expect(phone.opened).toHaveLength(1));
  await press('View statements');
  await world.traffic.fail('GET_STATEMENT_PDF', { silent: true });
  await press(/^View PDF/);
  await waitFor(async () => expect(await world.traffic.requests('GET_STATEMENT_PDF')).toHaveLength(2));
  alerts.show('The lab is closed today');
  await lock();
  expect(phone.alerts).toEqual([]);
  await world.traffic.repair();
  expect(phone.fileInViewer).toBe(Platform.OS === 'ios' ? undefined : phone.opened[0]);
  await waitFor(() => expect(storedFiles.size).toBe(2));
  expect(phone.opened).toHaveLength(1);
  await unlock();
  await waitFor(() => expect(phone.opened).toEqual([...storedFiles.keys()]));
  expect(phone.alerts.splice(0)).toMatchObject([{ title: 'The lab is closed today' }]);

  await press('Back');
  await press('Back');
  await openFeature('Messaging');
  await press(/Before your next visit/);
  await fill('Type your message...', 'What about coffee?');
  await world.traffic.fail('REPLY_TO_MESSAGE', { silent: true, status: 500 });
  await press('Send');
  await waitFor(async () => expect(await world.traffic.requests('REPLY_TO_MESSAGE')).toHaveLength(1));
  await lock();
  await world.traffic.repair();
  const draft = () => screen.getByDisplayValue('What about coffee?', { includeHiddenElements: true });
  // It can be edited again once the failure has arrived.
  await waitFor(() => expect(draft().props.editable).toBe(true));
  await unlock();
  await see('Message failed to send, please try again');
  expect(screen.getByDisplayValue('What about coffee?')).toBeOnTheScreen();
});
