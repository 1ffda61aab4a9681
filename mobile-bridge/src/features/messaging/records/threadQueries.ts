import { useGraphQLLazyQuery, useGraphQLQuery } from '../../../queries';
import { associatedMessageQuery } from './lookUps.serviceLayer';
import { messageThreadByIdQuery } from './threads.serviceLayer';

/** A cached thread may lack the care team's latest reply. */
const fromNetwork = { fetchPolicy: 'network-only', notifyOnNetworkStatusChange: true } as const;

export const useMessageThreadById = (messageThreadId: number, options?: { skip: boolean }) =>
  useGraphQLQuery(messageThreadByIdQuery, { variables: { messageThreadId }, ...options, ...fromNetwork });

export const useLazyMessageThreadById = () => useGraphQLLazyQuery(messageThreadByIdQuery, fromNetwork);

export const useAssociatedMessageQuery = () => useGraphQLLazyQuery(associatedMessageQuery, fromNetwork);
