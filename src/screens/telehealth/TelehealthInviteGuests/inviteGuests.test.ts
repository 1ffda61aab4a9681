/*
 * Follows the calls to the vendor through one visit and into the start of the next.
 */
import { AmwellModule } from '@wren/device';
import { forgetGuests, inviteGuests } from './inviteGuests';

test('an empty list is sent only to withdraw invitations of the same visit', async () => {
  const send = jest.spyOn(AmwellModule, 'setGuestInvitationEmails').mockResolvedValue();

  await inviteGuests(['ann@example.com', 'bo@example.com']);
  await inviteGuests([]);
  await inviteGuests(['cy@example.com']);
  forgetGuests();
  await inviteGuests([]);

  // Four lists lead to three calls: the second, empty one withdraws the first, while the last one
  // follows `forgetGuests` and isn't sent.
  expect(send.mock.calls.flat()).toEqual(['ann@example.com,bo@example.com', '', 'cy@example.com']);
});
