/*
 * Holds a slot and then books it, in two mutations sent straight through the host client, so they
 * can be called outside a component. Booking needs the reservation that the first step returns.
 * Both functions report failure by throwing, so callers need no check of the payload.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  BookAppointmentMutation,
  BookAppointmentMutationVariables,
  CreateReservationMutation,
  CreateReservationMutationVariables,
} from '#/core/graphql/host.generated';
import hostClient from '#/core/graphql/hostClient';
import { throwIfRefused } from '#/core/graphql/refusals';
import type { Availability, TimeSlot } from './availabilities.host';

const CREATE_RESERVATION: TypedDocumentNode<CreateReservationMutation, CreateReservationMutationVariables> =
  gql`
  mutation createReservation($availabilityId: ID!) {
    createReservation(availabilityId: $availabilityId) {
      errors {
        code
        message
      }
      reservation {
        id
        expirationTime
      }
    }
  }
`;

const BOOK_APPOINTMENT: TypedDocumentNode<BookAppointmentMutation, BookAppointmentMutationVariables> = gql`
  mutation bookAppointment($data: BookAppointmentInput!) {
    bookAppointment(data: $data) {
      errors {
        code
        message
      }
      appointmentReferenceId
    }
  }
`;

export type Reservation = NonNullable<
  NonNullable<CreateReservationMutation['createReservation']>['reservation']
>;

/**
 * Resolves with the reservation's id and expiration time, never with null.
 */
export const reserveAvailability = async (availabilityId: string, { providerDetails }: Availability) => {
  const provider = {
    providerId: providerDetails?.id ?? '',
    providerAthenaId: providerDetails?.athenaId ?? '',
  };
  // The provider goes into Apollo's context, where the client's links can read it; it isn't one of
  // the mutation's variables.
  const { data } = await hostClient.mutate({
    mutation: CREATE_RESERVATION,
    variables: { availabilityId },
    context: { provider },
  });
  // Comes before the check for a missing reservation, so that a refusal isn't reduced to the
  // general message below.
  throwIfRefused(data?.createReservation);
  const reservation = data?.createReservation?.reservation;
  if (!reservation) throw new Error('The slot isn’t reserved');
  return reservation;
};

export const bookAppointment = async (
  reservation: Reservation,
  slot: TimeSlot,
  reasonForAppointment: string,
) => {
  // Copies just these five fields: GraphQL rejects input with unknown fields, and a queried slot
  // also has `availabilityId` and the UTC times.
  const { calendarId, date, startTime, endTime, appointmentTypeId } = slot;
  const timeSlot = { calendarId, date, startTime, endTime, appointmentTypeId };
  const { data } = await hostClient.mutate({
    mutation: BOOK_APPOINTMENT,
    variables: { data: { reasonForAppointment, reservationId: reservation.id, timeSlot } },
  });
  throwIfRefused(data?.bookAppointment);
};
