/*
 * Defines the GraphQL documents for results: a list, a detail and a page query for each of the two
 * kinds. The lists fetch just enough for a row, and the id found there is the variable of the
 * detail query. The result types are stated by hand next to each document, so a changed selection
 * needs matching types, or the compiler would accept fields that are not fetched.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  GetImagingResultDetailQuery,
  GetImagingResultDetailQueryVariables,
  GetImagingResultListQuery,
  GetImagingResultListQueryVariables,
  GetImagingResultPageQuery,
  GetImagingResultPageQueryVariables,
  GetLabResultDetailQuery,
  GetLabResultDetailQueryVariables,
  GetLabResultPageQuery,
  GetLabResultPageQueryVariables,
  GetLabResultsListQuery,
  GetLabResultsListQueryVariables,
} from '../../../queries/serviceLayer.generated';

/**
 * portalPublishedDatetime becomes the row's date, and a lab result where it is null stays out of
 * the list.
 */
export const labResultsQuery: TypedDocumentNode<GetLabResultsListQuery, GetLabResultsListQueryVariables> =
  gql`
  query GET_LAB_RESULTS_LIST {
    patient {
      labResults {
        items {
          description
          labResultId
          portalPublishedDatetime
        }
      }
    }
  }
`;

/**
 * Here createdDatetime becomes the row's date, and documentDescription its title.
 */
export const imagingResultsQuery: TypedDocumentNode<
  GetImagingResultListQuery,
  GetImagingResultListQueryVariables
> = gql`
  query GET_IMAGING_RESULT_LIST {
    patient {
      imagingResults {
        items {
          imagingResultId
          documentDescription
          createdDatetime
        }
      }
    }
  }
`;

/**
 * labResultId must stay in the selection: isLabDetails recognises a lab result by that field, and
 * without it the result would be handled as imaging. The status, patientNote, provider and
 * department brand decide the review notice.
 */
export const labDetailsQuery: TypedDocumentNode<GetLabResultDetailQuery, GetLabResultDetailQueryVariables> =
  gql`
  query GET_LAB_RESULT_DETAIL($labResultId: Int!) {
    patient {
      labResult(labResultId: $labResultId) {
        description
        labResultDatetime
        labResultId
        patientNote
        portalPublishedDatetime
        analytes {
          abnormalFlag
          analyteName
          note
          referenceRange
          units
          value
        }
        pages {
          contentType
          pageId
          pageOrdering
        }
        provider {
          providerId
          displayName
          specialty
          imageUrl
        }
        performingLabName
        performingLabAddress1
        performingLabCity
        performingLabState
        performingLabZip
        status
        department {
          brand
        }
      }
    }
  }
`;

/**
 * Has no department, so brand rules never apply to imaging. documentData is what a generated
 * report prints, and without it there is no report content. The facility is nested here, while a
 * lab's is spread over five performingLab fields; getReportData brings both into one shape.
 */
export const imagingDetailsQuery: TypedDocumentNode<
  GetImagingResultDetailQuery,
  GetImagingResultDetailQueryVariables
> = gql`
  query GET_IMAGING_RESULT_DETAIL($imagingResultId: Int!) {
    patient {
      imagingResult(imagingResultId: $imagingResultId) {
        createdDatetime
        createdUser
        description
        documentData
        imagingResultId
        portalPublishedDatetime
        providerUsername
        patientNote
        status
        provider {
          providerId
          displayName
          specialty
          imageUrl
        }
        pages {
          pageOrdering
          pageId
          contentType
        }
        performingFacility {
          name
          address
          city
          state
          zipCode
        }
      }
    }
  }
`;

/**
 * Needs the result's id as well as a pageId, the kind of id that the detail query lists under
 * pages. The field has no sub-selection, so it returns a plain value instead of an object.
 */
export const labResultPageQuery: TypedDocumentNode<GetLabResultPageQuery, GetLabResultPageQueryVariables> =
  gql`
  query GET_LAB_RESULT_PAGE($labResultId: Int!, $pageId: Int!) {
    patient {
      labResultPage(labResultId: $labResultId, pageId: $pageId)
    }
  }
`;

/**
 * The imaging counterpart, kept apart because the same id can belong to a lab result.
 */
export const imagingResultPageQuery: TypedDocumentNode<
  GetImagingResultPageQuery,
  GetImagingResultPageQueryVariables
> = gql`
  query GET_IMAGING_RESULT_PAGE($imagingResultId: Int!, $pageId: Int!) {
    patient {
      imagingResultPage(imagingResultId: $imagingResultId, pageId: $pageId)
    }
  }
`;
