import type { GraphQLQueryOptions } from '../../queries';
import { useGraphQLQuery } from '../../queries';
import type { MessagesQuery, MessagesQueryVariables } from '../../queries/serviceLayer.generated';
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
