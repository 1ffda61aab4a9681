import { gql, type TypedDocumentNode } from '@apollo/client';
import { useGraphQLQuery } from '../../../queries';
import type {
  GetClaimDetailsQuery,
  GetClaimDetailsQueryVariables,
  GetClosedClaimsQuery,
  GetClosedClaimsQueryVariables,
  GetOpenClaimsQuery,
  GetOpenClaimsQueryVariables,
  GetPatientStatementsQuery,
  GetPatientStatementsQueryVariables,
  GetReceiptPdfQuery,
  GetReceiptPdfQueryVariables,
  GetStatementPdfQuery,
  GetStatementPdfQueryVariables,
} from '../../../queries/serviceLayer.generated';

export const openClaimsQuery: TypedDocumentNode<GetOpenClaimsQuery, GetOpenClaimsQueryVariables> = gql`
  query GET_OPEN_CLAIMS {
    patient {
      claimsOpen {
        claims {
          __typename
          claimId
          departmentId
          department {
            brand
          }
          dueDate
          isInCollection
          isPatientPayable
          outstanding
          provider {
            providerId
            displayName
          }
          serviceDate
          supervisingProviderId
          chargeLevelDetails {
            amount
            chargeId
            departmentId
            description
            serviceDate
            totalPatientPaid
            transactions {
              amount
              date
              description
              ePaymentId
              transactionId
              transferType
              type
            }
          }
        }
      }
    }
  }
`;

export const closedClaimsQuery: TypedDocumentNode<GetClosedClaimsQuery, GetClosedClaimsQueryVariables> = gql`
  query GET_CLOSED_CLAIMS {
    patient {
      claimsClosed {
        claims {
          __typename
          claimId
          closedDate
          departmentId
          department {
            brand
          }
          provider {
            providerId
            displayName
          }
          serviceDate
          supervisingProviderId
          totalPatientPaid
          chargeLevelDetails {
            amount
            chargeId
            departmentId
            description
            serviceDate
            totalPatientPaid
            transactions {
              amount
              date
              description
              ePaymentId
              transactionId
              transferType
              type
            }
          }
        }
      }
    }
  }
`;

export const claimDetailsQuery: TypedDocumentNode<GetClaimDetailsQuery, GetClaimDetailsQueryVariables> = gql`
  query GET_CLAIM_DETAILS($claimId: Int!) {
    patient {
      claim(claimId: $claimId) {
        billedProviderId
        billedServiceDate
        chargeAmount
        claimCreatedDate
        departmentId
        hasAcceptedAssignment1
        hasAcceptedAssignment2
        patientPayer {
          balance
          note
          status
        }
        procedures {
          chargeAmount
          procedureCategory
          procedureCode
          procedureDescription
          transactionId
        }
        primaryInsurancePayer {
          balance
          note
          insurancePackageId
          insuranceId
          status
        }
        secondaryInsurancePayer {
          balance
          note
          insurancePackageId
          insuranceId
          status
        }
        supervisingProviderName
      }
    }
  }
`;

export const statementsQuery: TypedDocumentNode<
  GetPatientStatementsQuery,
  GetPatientStatementsQueryVariables
> = gql`
  query GET_PATIENT_STATEMENTS($limit: Int, $offset: Int, $startDate: date!, $endDate: date!) {
    patient {
      statements(limit: $limit, offset: $offset, startDate: $startDate, endDate: $endDate) {
        items {
          claimIds
          recipient
          statementDate
          statementId
          totalAmountDue
        }
      }
    }
  }
`;

export const statementPdfQuery: TypedDocumentNode<GetStatementPdfQuery, GetStatementPdfQueryVariables> = gql`
  query GET_STATEMENT_PDF($id: Int!) {
    patient {
      statementPdf(statementId: $id)
    }
  }
`;

export const receiptPdfQuery: TypedDocumentNode<GetReceiptPdfQuery, GetReceiptPdfQueryVariables> = gql`
  query GET_RECEIPT_PDF($id: Int!) {
    patient {
      receipt(ePaymentId: $id) {
        html
      }
    }
  }
`;

const notifying = { notifyOnNetworkStatusChange: true };

export const useOpenClaims = () => useGraphQLQuery(openClaimsQuery, { ...notifying, variables: {} });

export const useClosedClaims = () => useGraphQLQuery(closedClaimsQuery, { ...notifying, variables: {} });

export const useClaimDetails = (variables: GetClaimDetailsQueryVariables) =>
  useGraphQLQuery(claimDetailsQuery, { ...notifying, variables });

export const useStatements = (variables: GetPatientStatementsQueryVariables) =>
  useGraphQLQuery(statementsQuery, { ...notifying, variables });
