/*
 * Binds the two patient queries to useGraphQLQuery, which adds the freshness checks and failure
 * reports.
 */
import { demographicsQuery, patientAttributionDataQuery } from './patient.serviceLayer';
import type {
  PatientAttributionDataQuery,
  PatientAttributionDataQueryVariables,
} from './serviceLayer.generated';
import { type GraphQLQueryOptions, useGraphQLQuery } from './useGraphQLQuery';

/**
 * The caller's options are spread last, so they can turn the network status notifications off
 * again.
 */
export const usePatientAttributionData = ({
  options,
}: {
  options?: GraphQLQueryOptions<PatientAttributionDataQuery, PatientAttributionDataQueryVariables>;
} = {}) => useGraphQLQuery(patientAttributionDataQuery, { notifyOnNetworkStatusChange: true, ...options });

export const useDemographics = () => useGraphQLQuery(demographicsQuery);
