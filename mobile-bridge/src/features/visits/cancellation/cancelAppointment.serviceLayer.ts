/*
 * Defines the mutation that cancels one visit by its id and asks for nothing back but the
 * resulting status.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  CancelAppointmentMutation,
  CancelAppointmentMutationVariables,
} from '../../../queries/serviceLayer.generated';

export const cancelAppointment: TypedDocumentNode<
  CancelAppointmentMutation,
  CancelAppointmentMutationVariables
> = gql`
  mutation CANCEL_APPOINTMENT($id: Int!) {
    appointment {
      cancelAppointment(appointmentId: $id) {
        status
      }
    }
  }
`;
