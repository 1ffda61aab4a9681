/*
 * Holds the mutations that send a verification, update it and change the phone number for MFA,
 * with helpers for reading the account's verification state and name. The first two are reached
 * through hooks, the third through its exported document.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import { useMutation } from '@apollo/client/react';
import type {
  SendVerificationMutation,
  SendVerificationMutationVariables,
  UpdateMfaPhoneNumberMutation,
  UpdateMfaPhoneNumberMutationVariables,
  UpdateVerificationMutation,
  UpdateVerificationMutationVariables,
} from '#/core/graphql/host.generated';

/** The error `code` of `sendVerification` when it is rate-limited. */
export const SENDING_LIMIT_REACHED = 422;

/**
 * A refusal arrives as `errors` inside the data, so a resolved mutation isn't proof of success.
 * Callers compare `code` with `SENDING_LIMIT_REACHED`.
 */
const SEND_VERIFICATION: TypedDocumentNode<SendVerificationMutation, SendVerificationMutationVariables> = gql`
  mutation SendVerification($type: String!, $to: String!, $name: String!) {
    sendVerification(type: $type, to: $to, name: $name) {
      errors {
        code
        message
      }
      verification {
        id
        status
        to
        type
      }
    }
  }
`;

/**
 * Selects no `errors`, unlike the other two; the result shows in the `status` of `verification`.
 */
const UPDATE_VERIFICATION: TypedDocumentNode<
  UpdateVerificationMutation,
  UpdateVerificationMutationVariables
> = gql`
  mutation UpdateVerification($input: UpdateTwilioVerificationInput!) {
    updateVerification(input: $input) {
      verification {
        id
        status
        to
        type
      }
    }
  }
`;

/**
 * The field's argument is `data` but the variable is `input`, so callers pass `{ input }`.
 */
export const UPDATE_MFA_PHONE_NUMBER: TypedDocumentNode<
  UpdateMfaPhoneNumberMutation,
  UpdateMfaPhoneNumberMutationVariables
> = gql`
  mutation UpdateMFAPhoneNumber($input: UpdateMFAPhoneNumberInput!) {
    updateMFAPhoneNumber(data: $input) {
      errors {
        message
      }
    }
  }
`;

export const useSendVerification = (
  options?: useMutation.Options<SendVerificationMutation, SendVerificationMutationVariables>,
) => useMutation(SEND_VERIFICATION, options);

export const useUpdateVerification = (
  options?: useMutation.Options<UpdateVerificationMutation, UpdateVerificationMutationVariables>,
) => useMutation(UPDATE_VERIFICATION, options);

/**
 * A missing account or status falls back to a string that isn't in the list and gives false. False
 * therefore means "not known to be unverified", not "verified".
 */
export const isPhoneUnverified = (account?: { phoneVerificationStatus?: string | null } | null) =>
  ['notVerified', 'pending'].includes(account?.phoneVerificationStatus ?? '');

/** The name used to greet the patient in a verification message. */
export const patientNameOf = (account?: { firstName?: string | null; lastName?: string | null } | null) =>
  `${account?.firstName ?? ''} ${account?.lastName ?? ''}`;
