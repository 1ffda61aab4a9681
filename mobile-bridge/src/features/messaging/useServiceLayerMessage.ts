import type { GraphQLQueryOptions } from '../../queries';
import { useGraphQLQuery } from '../../queries';
import type { MessagesQuery, MessagesQueryVariables } from '../../queries/serviceLayer.generated';
import { serviceLayerMessagesQuery } from './messages.serviceLayer';

const FIVE_MINUTES = 5 * 60_000;

interface MessageWindow extends MessagesQueryVariables {
  options?: Partial<GraphQLQueryOptions<MessagesQuery, MessagesQueryVariables>>;
}

/**
 * One page of the patient's messages. All of messaging reads and updates the same one: the first thousand.
 */
export const useServiceLayerMessage = ({
  limit = 1000,
  offset = 0,
  includeTestResults,
  options,
}: MessageWindow) =>
  useGraphQLQuery(serviceLayerMessagesQuery, {
    variables: { limit, offset, includeTestResults },
    notifyOnNetworkStatusChange: true,
    cacheTTL: FIVE_MINUTES,
    ...options,
  });
