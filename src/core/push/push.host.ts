import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  DeleteRegistrationsMutation,
  DeleteRegistrationsMutationVariables,
  RegisterDeviceMutation,
  RegisterDeviceMutationVariables,
  UpdateNotificationPreferenceMutation,
  UpdateNotificationPreferenceMutationVariables,
} from '../graphql/host.generated';

export const REGISTER_DEVICE: TypedDocumentNode<RegisterDeviceMutation, RegisterDeviceMutationVariables> =
  gql`
  mutation registerDevice($platform: Platform!, $deviceToken: String!) {
    registerDevice(platform: $platform, deviceToken: $deviceToken) {
      errors {
        code
        message
        type
      }
    }
  }
`;

export const DELETE_REGISTRATIONS: TypedDocumentNode<
  DeleteRegistrationsMutation,
  DeleteRegistrationsMutationVariables
> = gql`
  mutation deleteRegistrations($platform: Platform!, $deviceToken: String!) {
    deleteRegistrations(platform: $platform, deviceToken: $deviceToken) {
      errors {
        code
        message
        type
      }
    }
  }
`;

export const UPDATE_NOTIFICATION_PREFERENCE: TypedDocumentNode<
  UpdateNotificationPreferenceMutation,
  UpdateNotificationPreferenceMutationVariables
> = gql`
  mutation UpdateNotificationPreference($input: UpdateNotificationPreferenceInput!) {
    updateNotificationPreference(notificationData: $input) {
      notificationPreference {
        appointmentReminders {
          ...channels
        }
        patientInformation {
          ...channels
        }
        dealsAndPromotions {
          ...channels
        }
        prescriptions {
          ...channels
        }
      }
      errors {
        message
        code
      }
    }
  }

  fragment channels on NotificationChannels {
    pushNotification
    smsNotification
    emailNotification
    phoneCall
  }
`;
