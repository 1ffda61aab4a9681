import { AmwellModule } from '@wren/device';
import { onAccountLeft } from '#/core/accountCleanup';

/** Outlives the screen, which the patient may leave and open again during one visit. */
let mayHaveGuests = false;

/** To be called with each new visit context, which starts without guests. */
export const forgetGuests = () => {
  mayHaveGuests = false;
};
onAccountLeft(forgetGuests);

/** Replaces the visit's guests. An empty list is sent only to withdraw earlier invitations. */
export const inviteGuests = async (emails: string[]) => {
  if (!emails.length && !mayHaveGuests) return;
  mayHaveGuests = true;
  await AmwellModule.setGuestInvitationEmails(emails.join(','));
  mayHaveGuests = emails.length > 0;
};
