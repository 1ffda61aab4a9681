import { userState } from '@wren/device';
import { sendInTurn, whenWritten } from '@wren/mobile-ui/src/useWrite/writes';
import type { UpdateNotificationPreferenceMutationVariables } from '#/core/graphql/host.generated';
import hostClient from '#/core/graphql/hostClient';
import { channelChange } from './channels';
import { UPDATE_NOTIFICATION_PREFERENCE } from './push.host';

const PREFERENCES = 'notification preferences';

/** Changes are sent in turn, so that the patient's last choice wins. */
export const updatePreferences = (input: UpdateNotificationPreferenceMutationVariables['input']) =>
  sendInTurn(
    () => hostClient.mutate({ mutation: UPDATE_NOTIFICATION_PREFERENCE, variables: { input } }),
    PREFERENCES,
  );

/** Awaited before the preferences are read, so that a change under way is in the response. */
export const whenPreferencesWritten = () => whenWritten(PREFERENCES);

/** Turns on the categories about the patient's own care. */
export const allowAllPreferences = () =>
  updatePreferences({
    appointmentReminders: { pushNotification: true },
    patientInformation: { pushNotification: true, emailNotification: true },
  });

const account = userState(() => ({ needsRetry: false }));

const markOnFailure = async (request: Promise<unknown>) => {
  const sender = account();
  await request.catch(() => {
    sender.needsRetry = true;
  });
};

/** Never rejects: after a failure, `retryPushPreferences` turns push on. */
export const tryAllowAllPreferences = () => markOnFailure(allowAllPreferences());

/** Leaves e-mail alone, which the patient may have turned off since the failure. */
export const retryPushPreferences = () => {
  if (!account().needsRetry) return;
  account().needsRetry = false;
  void markOnFailure(updatePreferences(channelChange('ALL', 'pushNotification', true)));
};
