import { useEffect } from 'react';
import { configurationOf, useApolloClient } from '../client';
import type { IAppContext } from '../contract';
import {
  forgetAmwellUnreadMessages,
  useAmwellUnreadMessages,
} from '../features/messaging/useAmwellUnreadMessages';
import { useServiceLayerMessage } from '../features/messaging/useServiceLayerMessage';
import type { MessagesQuery } from '../queries/serviceLayer.generated';

/** The polling interval of the unread dot, in milliseconds. */
const FIVE_MINUTES = 5 * 60_000;

const countUnread = (data?: MessagesQuery) =>
  data?.patient?.messages?.items?.filter(item => item?.messageThreads?.some(thread => thread?.unread))
    .length ?? 0;

/** The unread count for the host's messages tab, from both back ends. */
export const useUnreadMessages = (isAmwellAuthenticated: boolean, bridgeParams?: IAppContext) => {
  const { client } = useApolloClient(bridgeParams && configurationOf(bridgeParams));
  const { data, loading } = useServiceLayerMessage({
    includeTestResults: bridgeParams?.isMessagingTestResultsEnabled ?? false,
    options: { client, skip: !client, pollInterval: FIVE_MINUTES },
  });
  const amwell = useAmwellUnreadMessages(isAmwellAuthenticated);

  const patient = bridgeParams?.authObject.lastAuthUser;
  useEffect(() => (patient ? forgetAmwellUnreadMessages : undefined), [patient]);

  return {
    unreadCount: countUnread(data) + amwell.unreadMessageCount,
    isLoading: loading || amwell.loading,
  };
};
