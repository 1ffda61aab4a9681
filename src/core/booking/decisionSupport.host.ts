/*
 * Runs a questionnaire whose pages come from the service: a query lists the flows, and mutations
 * start one, continue it, step back or abandon it. A start returns the `flowSessionId` that
 * stepping back and abandoning need, so it has to come first. Starting, continuing and stepping
 * back each answer with a `flowResponse`, which carries the questions to show or tells that the
 * flow is finished. The exported types are derived from the generated operation types and change
 * with the selected fields.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import { useMutation, useQuery } from '@apollo/client/react';
import type {
  AbandonDecisionSupportMutation,
  AbandonDecisionSupportMutationVariables,
  ContinueDecisionSupportMutation,
  ContinueDecisionSupportMutationVariables,
  GetDecisionSupportFlowsQuery,
  PreviousDecisionSupportMutation,
  PreviousDecisionSupportMutationVariables,
  StartDecisionSupportMutation,
  StartDecisionSupportMutationVariables,
} from '#/core/graphql/host.generated';

/**
 * Has no variables, so the components that query it share one cached list.
 */
const GET_FLOWS: TypedDocumentNode<GetDecisionSupportFlowsQuery> = gql`
  query GetDecisionSupportFlows {
    decisionSupportFlows {
      id
      title
      experianUrl
      useExperianUrl
    }
  }
`;

/* The operations repeat their fields: a fragment would have to name types that the service may call otherwise. */

const START: TypedDocumentNode<StartDecisionSupportMutation, StartDecisionSupportMutationVariables> = gql`
  mutation StartDecisionSupport($input: StartDecisionSupportInput!) {
    startDecisionSupport(input: $input) {
      errors { attribute code message thirdPartyCode type validationType }
      flowResponse {
        elementSet {
          elementSetRef
          elements {
            dateRestrictionType
            elementName
            elementRef
            elementSetRef
            elementType
            falseLabel
            fieldName
            inputType
            isNoOptionSelectionEnabled
            isRequired
            maxLength
            maxValue
            messageText
            minLength
            minValue
            noOptionSelectionDisplayName
            orderIndex
            questionText
            selectOptions { fieldName label value }
            trueLabel
            valueType
          }
          title
        }
        flowSessionId
        hasValidationErrors
        isFlowFinished
        kickoutMessage
        validationMessages
      }
    }
  }
`;

/**
 * Selects more than the start does, such as calendar ids, the visit reason and the field results.
 * The question fields are the same in both and have to stay so: `FlowElement` is derived from this
 * operation, and a field added only here would be absent from the first page, which the start
 * returns.
 */
const CONTINUE: TypedDocumentNode<ContinueDecisionSupportMutation, ContinueDecisionSupportMutationVariables> =
  gql`
  mutation ContinueDecisionSupport($input: ContinueDecisionSupportInput!) {
    continueDecisionSupport(input: $input) {
      errors { attribute code message type }
      flowResponse {
        calendarIds { selected recommended }
        elementSet {
          elementSetRef
          elements {
            dateRestrictionType
            elementName
            elementRef
            elementSetRef
            elementType
            falseLabel
            fieldName
            inputType
            isNoOptionSelectionEnabled
            isRequired
            maxLength
            maxValue
            messageText
            minLength
            minValue
            noOptionSelectionDisplayName
            orderIndex
            questionText
            selectOptions { fieldName label value }
            trueLabel
            valueType
          }
          title
        }
        enableUrgentCare
        finishedDueToKickout
        flowId
        flowSessionId
        hasValidationErrors
        isEstablishedPatient
        isFlowFinished
        kickoutMessage
        reasonForVisit
        results { fields { currentValue fieldName valueType } }
        validationMessages
      }
    }
  }
`;

/**
 * Takes the session id alone, so answers on the page being left aren't sent. Its `flowResponse`
 * has the same fields as that of `CONTINUE`, so one handler can serve steps in both directions; a
 * field added to one is needed in the other.
 */
const PREVIOUS: TypedDocumentNode<PreviousDecisionSupportMutation, PreviousDecisionSupportMutationVariables> =
  gql`
  mutation PreviousDecisionSupport($flowSessionId: ID!) {
    previousDecisionSupport(flowSessionId: $flowSessionId) {
      errors { attribute code message type }
      flowResponse {
        calendarIds { selected recommended }
        elementSet {
          elementSetRef
          elements {
            dateRestrictionType
            elementName
            elementRef
            elementSetRef
            elementType
            falseLabel
            fieldName
            inputType
            isNoOptionSelectionEnabled
            isRequired
            maxLength
            maxValue
            messageText
            minLength
            minValue
            noOptionSelectionDisplayName
            orderIndex
            questionText
            selectOptions { fieldName label value }
            trueLabel
            valueType
          }
          title
        }
        enableUrgentCare
        finishedDueToKickout
        flowId
        flowSessionId
        hasValidationErrors
        isEstablishedPatient
        isFlowFinished
        kickoutMessage
        reasonForVisit
        results { fields { currentValue fieldName valueType } }
        validationMessages
      }
    }
  }
`;

/**
 * Selects only errors and no `flowResponse`, so there is no page to show afterwards.
 */
const ABANDON: TypedDocumentNode<AbandonDecisionSupportMutation, AbandonDecisionSupportMutationVariables> =
  gql`
  mutation AbandonDecisionSupport($flowSessionId: ID!) {
    abandonDecisionSupport(flowSessionId: $flowSessionId) {
      errors { attribute code message type }
    }
  }
`;

export type Flow = NonNullable<GetDecisionSupportFlowsQuery['decisionSupportFlows']>[number];
/**
 * Typed from `CONTINUE`. A start's response lacks some of these fields, such as `calendarIds` and
 * `finishedDueToKickout`. The payload and its response may both be null, so callers check for that
 * before they have a value of this type.
 */
export type FlowResponse = NonNullable<
  NonNullable<ContinueDecisionSupportMutation['continueDecisionSupport']>['flowResponse']
>;
/** One question of a page. */
export type FlowElement = NonNullable<NonNullable<FlowResponse['elementSet']>['elements']>[number];

/** Refetches on every mount and shows the cached list meanwhile. */
export const useQueryDecisionSupportFlows = () => useQuery(GET_FLOWS, { fetchPolicy: 'cache-and-network' });

/**
 * The mutation hooks send nothing on render: each returns a function to call with the variables,
 * and the state of the latest call. Entries in the payload's `errors` are ordinary data to Apollo
 * and don't reject the call, so callers have to check them as well as thrown errors.
 */
export const useStartDecisionSupport = () => useMutation(START);
export const useContinueDecisionSupport = () => useMutation(CONTINUE);
export const usePreviousDecisionSupport = () => useMutation(PREVIOUS);
export const useAbandonDecisionSupport = () => useMutation(ABANDON);
