import { AmwellModule } from '@wren/device';
import { onAccountLeft } from '../../../core/accountCleanup';

/** Outlives the screen, which the patient may leave and open again during one visit. */
let mayHaveGuests = false;
onAccountLeft(() => {
  mayHaveGuests = false;
});

/** Replaces the visit's guests. An empty list is sent only to withdraw earlier invitations. */
export const inviteGuests = async (emails: string[]) => {
  if (!emails.length && !mayHaveGuests) return;
  mayHaveGuests = true;
  await AmwellModule.setGuestInvitationEmails(emails.join(','));
  mayHaveGuests = emails.length > 0;
};
