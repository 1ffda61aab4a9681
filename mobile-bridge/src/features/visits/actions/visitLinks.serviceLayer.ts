/*
 * Holds the GraphQL documents for a visit's two short-lived links, typed so that callers get
 * checked variables and results.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  CreateOnlineCheckinLinkMutation,
  CreateOnlineCheckinLinkMutationVariables,
  GetTelehealthDeepLinkQuery,
  GetTelehealthDeepLinkQueryVariables,
} from '../../../queries/serviceLayer.generated';

/**
 * The forms link is made by a mutation, so it has to be requested explicitly; a component can't
 * obtain it just by rendering a query.
 */
export const createCheckInLink: TypedDocumentNode<
  CreateOnlineCheckinLinkMutation,
  CreateOnlineCheckinLinkMutationVariables
> = gql`
  mutation CREATE_ONLINE_CHECKIN_LINK($appointmentId: Int!, $departmentId: Int!) {
    appointment {
      generateOnlineCheckInUrl(appointmentId: $appointmentId, departmentId: $departmentId) {
        url
      }
    }
  }
`;

export const telehealthDeepLinkQuery: TypedDocumentNode<
  GetTelehealthDeepLinkQuery,
  GetTelehealthDeepLinkQueryVariables
> = gql`
  query GET_TELEHEALTH_DEEP_LINK($appointmentId: Int!) {
    patient {
      appointmentTelehealthDeepLink(appointmentId: $appointmentId) {
        deepLink
        expiration
      }
    }
  }
`;
