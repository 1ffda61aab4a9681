export { ErrorCode, getErrorCode, showSomethingWentWrongError } from './errorCode';
export { useDemographics, usePatientAttributionData } from './patient';
export { useGraphQLLazyQuery } from './useGraphQLLazyQuery';
export { useGraphQLMutation } from './useGraphQLMutation';
export { type GraphQLQueryOptions, useGraphQLQuery } from './useGraphQLQuery';
export { useRefetchOnAppResume } from './useRefetchOnAppResume';
