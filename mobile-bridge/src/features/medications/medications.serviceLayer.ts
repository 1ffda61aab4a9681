import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  GetMedicationsQuery,
  GetMedicationsQueryVariables,
  GetPharmacyDetailQuery,
  GetPharmacyDetailQueryVariables,
} from '../../queries/serviceLayer.generated';

/** The patient's prescriptions of one type. */
export const medicationsQuery: TypedDocumentNode<GetMedicationsQuery, GetMedicationsQueryVariables> = gql`
  query GET_MEDICATIONS($medicationType: MedicationType) {
    patient {
      medications(medicationType: $medicationType, onlyMostRecentInstance: true) {
        medicationName
        medicationId
        datePrescribed
        medicationType
        medicationEntryId
        patientNote
        quantity
        quantityUnit
        refillsAllowed
        status
        unstructuredSig
        structuredSig {
          dosageQuantityUnit
          dosageQuantityValue
        }
        pharmacyFacility {
          address
          city
          facilityId
          name
          ncpdpId
          pharmacyType
          phoneNumber
          state
          zip
        }
      }
    }
  }
`;

/** Where the patient's prescriptions go. */
export const preferredPharmacyQuery: TypedDocumentNode<
  GetPharmacyDetailQuery,
  GetPharmacyDetailQueryVariables
> = gql`
  query GET_PHARMACY_DETAIL {
    patient {
      preferredPharmacies {
        pharmacyType
        address
        state
        city
        zip
        phoneNumber
        clinicalProviderName
        clinicalProviderId
      }
    }
  }
`;
