import { fill, launchSignedIn, press, samplePatients, screen, see, storedFiles, waitFor, world } from './app';

const { maximiliana } = samplePatients;

test('a patient reads a secure message and replies to it', async () => {
  await world.analytics.setSwitches({ messaging_enabled: 'legacy' });
  await launchSignedIn(maximiliana);
  await press('Messages');
  await press(/Your visit summary/);
  await press('Care plan.pdf');
  await waitFor(() =>
    expect([...storedFiles.values()].map(String)).toEqual([expect.stringMatching(/^%PDF/)]),
  );
  await screen.findByLabelText('Care plan');
  await press(/back|close/i);
  await press('Reply');
  await fill('Write a message…', 'Thank you');
  await press('Send message');

  await see('Reply sent');
  const { sent, inbox } = await world.telehealth.held(maximiliana.email);
  expect(inbox[0].isUnread).toBe(false);
  expect(sent[0]).toMatchObject({ replyTo: inbox[0].hash, messageBody: expect.stringMatching(/^Thank you/) });
});
