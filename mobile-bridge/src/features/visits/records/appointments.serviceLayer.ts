import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  GetVisitDetailQuery,
  GetVisitDetailQueryVariables,
  GetVisitListQuery,
  GetVisitListQueryVariables,
} from '../../../queries/serviceLayer.generated';

export const appointmentsQuery: TypedDocumentNode<GetVisitListQuery, GetVisitListQueryVariables> = gql`
  query GET_VISIT_LIST(
    $cacheRefresh: Boolean
    $showCancelled: Boolean!
    $showPast: Boolean!
    $sortOrder: String
    $limit: Int
    $startDate: date
    $endDate: date
  ) {
    patient {
      appointments(
        cacheRefresh: $cacheRefresh
        limit: $limit
        showCancelled: $showCancelled
        showPast: $showPast
        sortOrder: $sortOrder
        startDate: $startDate
        endDate: $endDate
      ) {
        appointmentId
        appointmentStatus
        appointmentType
        appointmentTypeId
        cancelledDateTime
        department {
          brand
        }
        endDateTime
        patientAppointmentTypeName
        provider {
          providerId
          firstName
          lastName
          displayName
          specialty
          imageUrl
        }
        startDateTime
        visitType
        timezoneIana
      }
    }
  }
`;

export const appointmentQuery: TypedDocumentNode<GetVisitDetailQuery, GetVisitDetailQueryVariables> = gql`
  query GET_VISIT_DETAIL($appointmentId: Int!) {
    patient {
      appointment(appointmentId: $appointmentId) {
        appointmentId
        appointmentStatus
        appointmentType
        appointmentTypeId
        cancelledDateTime
        departmentId
        department {
          address
          address2
          brand
          city
          departmentId
          hoursOfOperation {
            monday
            tuesday
            wednesday
            thursday
            friday
            saturday
            sunday
          }
          imageUrl
          latitude
          longitude
          name
          phone
          state
          zipCode
          timezoneIana
        }
        endDateTime
        onlineCheckInEligibility {
          isEligible
          checkInStatus
        }
        patientAppointmentTypeName
        providerId
        provider {
          firstName
          lastName
          npi
          providerId
          displayName
          specialty
          imageUrl
        }
        providerNpi
        startDateTime
        timezoneIana
        visitType
      }
    }
  }
`;
