import { AmwellModule, userState } from '@wren/device';

/** Outlives the screen, which the patient may leave and open again during one visit. */
const visit = userState(() => ({ mayHaveGuests: false }));

/** To be called with each new visit context, which starts without guests. */
export const forgetGuests = () => {
  visit().mayHaveGuests = false;
};

/** Replaces the visit's guests. An empty list is sent only to withdraw earlier invitations. */
export const inviteGuests = async (emails: string[]) => {
  if (!emails.length && !visit().mayHaveGuests) return;
  visit().mayHaveGuests = true;
  await AmwellModule.setGuestInvitationEmails(emails.join(','));
  visit().mayHaveGuests = emails.length > 0;
};
