/*
 * Holds the typed GraphQL documents for push registration and notification preferences.
 * `registerDevice` and `deregisterDevice` send the first two with the phone's platform and its
 * device token. The preferences are read by one query and changed by one mutation, which share a
 * fragment so that both return the same channels for each category. The generated types tie each
 * document to its variables and response.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  DeleteRegistrationsMutation,
  DeleteRegistrationsMutationVariables,
  FindCreateNotificationPreferencesQuery,
  FindCreateNotificationPreferencesQueryVariables,
  RegisterDeviceMutation,
  RegisterDeviceMutationVariables,
  UpdateNotificationPreferenceMutation,
  UpdateNotificationPreferenceMutationVariables,
} from '#/core/graphql/host.generated';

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

/**
 * Takes the same variables as the registration, so the withdrawal names the platform and the token
 * that were registered.
 */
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

/**
 * A document that spreads `...channels` must also contain this definition, hence the interpolation
 * at the end of the query and of the mutation below.
 */
const CHANNELS = gql`
  fragment channels on NotificationPreferenceOption {
    pushNotification
    smsNotification
    emailNotification
    phoneCall
  }
`;

export const FIND_CREATE_NOTIFICATION_PREFERENCES: TypedDocumentNode<
  FindCreateNotificationPreferencesQuery,
  FindCreateNotificationPreferencesQueryVariables
> = gql`
  query FindCreateNotificationPreferences {
    viewer {
      user {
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
        billingAccounts {
          patientMrn
          entity
          settings {
            email
            phoneText
            ringlessCall
            phoneCall
            paperMail
          }
        }
      }
    }
  }
  ${CHANNELS}
`;

/**
 * The variable is `$input`, but the server's argument is `notificationData`: callers pass `{ input
 * }`. The input may name just some categories, as `allowAllPreferences` does, while the response
 * selects all four.
 */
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
  ${CHANNELS}
`;
