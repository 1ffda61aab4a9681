import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  GetAssociatedMessageThreadQuery,
  GetAssociatedMessageThreadQueryVariables,
  GetBillingAppointmentsQuery,
  GetBillingAppointmentsQueryVariables,
  SuggestedProvidersQuery,
  SuggestedProvidersQueryVariables,
} from '../../../queries/serviceLayer.generated';

export const suggestedProvidersQuery: TypedDocumentNode<
  SuggestedProvidersQuery,
  SuggestedProvidersQueryVariables
> = gql`
  query SUGGESTED_PROVIDERS {
    patient {
      suggestedProviders {
        providerId
        displayName
        firstName
        lastName
        imageUrl
        specialty
        messagingDepartmentIds
        mostRecentPatientAppointment
      }
    }
  }
`;

export const billingAppointmentsQuery: TypedDocumentNode<
  GetBillingAppointmentsQuery,
  GetBillingAppointmentsQueryVariables
> = gql`
  query GET_BILLING_APPOINTMENTS($startDate: date!) {
    patient {
      appointments(startDate: $startDate, showCancelled: false, showPast: true, sortOrder: "DESC") {
        appointmentId
        departmentId
        department {
          brand
        }
        provider {
          providerId
          displayName
          imageUrl
        }
        startDateTime
        timezoneIana
      }
    }
  }
`;

export const associatedMessageQuery: TypedDocumentNode<
  GetAssociatedMessageThreadQuery,
  GetAssociatedMessageThreadQueryVariables
> = gql`
  query GET_ASSOCIATED_MESSAGE_THREAD {
    patient {
      associatedMessageThreads {
        documentId
        documentType
        isRead
        messageThreadId
        readDatetime
      }
    }
  }
`;
