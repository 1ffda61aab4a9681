import type { ErrorLike } from '@apollo/client';
import { useRetry, WuiRefreshControl } from '@wren/mobile-ui';
import type { ComponentProps } from 'react';
import { ScrollView } from 'react-native';
import { AnalyticSegmentSource } from '../../../analytics';
import { markQueryAsExpired } from '../../../client/expiryMarks';
import { ErrorScreen, RowsLoading } from '../../../panels';
import { billingWindow } from '../billingWindow';
import { MessagesList } from './MessagesList';

interface MessagesViewProps extends Omit<ComponentProps<typeof MessagesList>, 'refreshing' | 'onRefresh'> {
  loading: boolean;
  error?: ErrorLike;
  refetch: () => Promise<unknown>;
}

/** A pull to refresh also expires the queries of the new-message flow. */
const expireLookUps = () => {
  markQueryAsExpired('SUGGESTED_PROVIDERS');
  markQueryAsExpired('GET_BILLING_APPOINTMENTS', billingWindow());
  markQueryAsExpired('GET_MEDICATIONS', { medicationType: 'ACTIVE' });
};

export const MessagesView = ({ loading, error, refetch, ...list }: MessagesViewProps) => {
  const { retry, isRetrying } = useRetry(refetch);

  const refresh = () => {
    expireLookUps();
    void retry();
  };

  if (error && !isRetrying) {
    return (
      <ScrollView refreshControl={<WuiRefreshControl refreshing={false} onRefresh={retry} />}>
        <ErrorScreen error={error} source={AnalyticSegmentSource.sharedMessaging} />
      </ScrollView>
    );
  }
  if (loading || error) return <RowsLoading testID="messages-loading" variant="avatar" />;
  return <MessagesList {...list} refreshing={isRetrying} onRefresh={refresh} />;
};
