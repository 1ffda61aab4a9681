import hostClient from '../graphql/hostClient';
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
