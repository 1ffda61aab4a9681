import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  DeletePreferredPharmacyMutation,
  DeletePreferredPharmacyMutationVariables,
  GetPharmacyDefaultQuery,
  GetPharmacyDefaultQueryVariables,
  GetPharmacyListQuery,
  GetPharmacyListQueryVariables,
  SetDefaultPharmacyMutation,
  SetDefaultPharmacyMutationVariables,
  UpdatePreferredPharmacyMutation,
  UpdatePreferredPharmacyMutationVariables,
} from '../../../queries/serviceLayer.generated';

export const defaultPharmacyQuery: TypedDocumentNode<
  GetPharmacyDefaultQuery,
  GetPharmacyDefaultQueryVariables
> = gql`
  query GET_PHARMACY_DEFAULT {
    patient {
      defaultPharmacy {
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

export const GET_PHARMACIES_LIST: TypedDocumentNode<GetPharmacyListQuery, GetPharmacyListQueryVariables> =
  gql`
  query GET_PHARMACY_LIST($search: String!) {
    pharmacies(name: $search) {
      name
      facilityId
      address
      city
      state
      zip
      distance
      phoneNumber
      faxNumber
      ncpdpId
      pharmacyType
    }
  }
`;

export const MUTATION_SET_DEFAULT_PHARMACY: TypedDocumentNode<
  SetDefaultPharmacyMutation,
  SetDefaultPharmacyMutationVariables
> = gql`
  mutation SET_DEFAULT_PHARMACY($ncpdpId: String!) {
    preferredPharmacy {
      setDefault(defaultPharmacy: { ncpdpId: $ncpdpId }) {
        success
      }
    }
  }
`;

export const MUTATION_ADD_PREFERRED_PHARMACY: TypedDocumentNode<
  UpdatePreferredPharmacyMutation,
  UpdatePreferredPharmacyMutationVariables
> = gql`
  mutation UPDATE_PREFERRED_PHARMACY($ncpdpId: String!) {
    preferredPharmacy {
      add(preferredPharmacy: { ncpdpId: $ncpdpId }) {
        success
      }
    }
  }
`;

export const MUTATION_DELETE_PREFERRED_PHARMACY: TypedDocumentNode<
  DeletePreferredPharmacyMutation,
  DeletePreferredPharmacyMutationVariables
> = gql`
  mutation DELETE_PREFERRED_PHARMACY($clinicalProviderId: Int) {
    preferredPharmacy {
      delete(preferredPharmacy: { clinicalProviderId: $clinicalProviderId }) {
        success
      }
    }
  }
`;
