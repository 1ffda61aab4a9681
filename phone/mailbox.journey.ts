import { fill, launchSignedIn, press, samplePatients, see, world } from './app';

const { maximiliana } = samplePatients;

test('a patient reads a secure message and replies to it', async () => {
  await world.analytics.setSwitches({ messaging_enabled: 'legacy' });
  await launchSignedIn(maximiliana);
  await press('Messages');
  await press(/Your visit summary/);
  await see('Care plan.pdf');
  await press('Reply');
  await fill('Write a message…', 'Thank you');
  await press('Send message');

  await see('Reply sent');
  const { sent, inbox } = await world.telehealth.held(maximiliana.email);
  expect(inbox[0].isUnread).toBe(false);
  expect(sent[0]).toMatchObject({ replyTo: inbox[0].hash, messageBody: expect.stringMatching(/^Thank you/) });
});
