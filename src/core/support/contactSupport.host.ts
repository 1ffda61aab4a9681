/*
 * Defines the query for support's name, phone and fax numbers and e-mail address. Its type lets
 * Apollo infer the result; it declares no variables.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  ContactSupportQueryQuery,
  ContactSupportQueryQueryVariables,
} from '#/core/graphql/host.generated';

export const CONTACT_SUPPORT: TypedDocumentNode<ContactSupportQueryQuery, ContactSupportQueryQueryVariables> =
  gql`
  query ContactSupportQuery {
    contactInfo {
      ...contactSupportFragment
    }
  }

  fragment contactSupportFragment on ContactInfo {
    name
    phoneNumber
    faxNumber
    emailAddress
  }
`;
