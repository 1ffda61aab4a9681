/*
 * Defines the query for a patient's insurance policies and the type of one policy, which the rules
 * and views share.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import type { GetInsuranceQuery, GetInsuranceQueryVariables } from '../../queries/serviceLayer.generated';

/**
 * Takes no filter, so cancelled policies may come back too; `cancelled` is requested for the rules
 * to sort them out. `insuranceId` keys the list, while `insuranceIdNumber` is shown as the member
 * ID.
 */
export const insuranceQuery: TypedDocumentNode<GetInsuranceQuery, GetInsuranceQueryVariables> = gql`
  query GET_INSURANCE {
    patient {
      insurances {
        lastUpdatedBy
        lastUpdated
        ircName
        relationshipToInsured
        eligibilityStatus
        confidentialityCode
        insuranceId
        insurancePlanName
        insuranceType
        insurancePackageId
        sequenceNumber
        ircId
        relationshipToInsuredId
        policyNumber
        insuranceIdNumber
        insurancePolicyHolder
        insurancePolicyHolderSex
        expirationDate
        eligibilityLastChecked
        cancelled
      }
    }
  }
`;

export type Insurance = NonNullable<NonNullable<GetInsuranceQuery['patient']>['insurances']>[number];
