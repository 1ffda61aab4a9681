export { ErrorCode, getErrorCode } from './errorCode';
export { useDemographics, usePatientAttributionData } from './patient';
export { refetchOnScreen } from './refetchOnScreen';
export { useGraphQLLazyQuery } from './useGraphQLLazyQuery';
export { useGraphQLMutation } from './useGraphQLMutation';
export { type GraphQLQueryOptions, type OptionsOf, useGraphQLQuery } from './useGraphQLQuery';
export { useRefetchOnAppResume } from './useRefetchOnAppResume';
