import { onAccountLeft } from '#/core/accountCleanup';
import hostClient from '#/core/graphql/hostClient';
import { channelChange } from './channels';
import { UPDATE_NOTIFICATION_PREFERENCE } from './push.host';

/** Turns on the categories about the patient's own care. */
export const allowAllPreferences = () =>
  hostClient.mutate({
    mutation: UPDATE_NOTIFICATION_PREFERENCE,
    variables: {
      input: {
        appointmentReminders: { pushNotification: true },
        patientInformation: { pushNotification: true, emailNotification: true },
      },
    },
  });

/** Replaced at sign-out, so that a late failure causes no retry for the next patient. */
let account = { needsRetry: false };

onAccountLeft(() => {
  account = { needsRetry: false };
});

const markOnFailure = async (request: Promise<unknown>) => {
  const sender = account;
  await request.catch(() => {
    sender.needsRetry = true;
  });
};

/** Never rejects: after a failure, `retryPushPreferences` turns push on. */
export const tryAllowAllPreferences = () => markOnFailure(allowAllPreferences());

/** Leaves e-mail alone, which the patient may have turned off since the failure. */
export const retryPushPreferences = () => {
  if (!account.needsRetry) return;
  account.needsRetry = false;
  const input = channelChange('ALL', 'pushNotification', true);
  void markOnFailure(hostClient.mutate({ mutation: UPDATE_NOTIFICATION_PREFERENCE, variables: { input } }));
};
