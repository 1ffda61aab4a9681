import type { MessagesQuery, MessagesQueryVariables } from '../../queries/serviceLayer.generated';
import { type GraphQLQueryOptions, useGraphQLQuery } from '../../queries/useGraphQLQuery';
import { messagesPage, serviceLayerMessagesQuery } from './messages.serviceLayer';

const FIVE_MINUTES = 5 * 60_000;

interface MessagesOptions {
  includeTestResults: boolean;
  options?: Partial<GraphQLQueryOptions<MessagesQuery, MessagesQueryVariables>>;
}

export const useServiceLayerMessage = ({ includeTestResults, options }: MessagesOptions) =>
  useGraphQLQuery(serviceLayerMessagesQuery, {
    variables: { ...messagesPage, includeTestResults },
    notifyOnNetworkStatusChange: true,
    cacheTTL: FIVE_MINUTES,
    ...options,
  });
