import type { ErrorLike } from '@apollo/client';
import { useIsFocused } from '@react-navigation/native';
import { useRetry, WuiList, WuiRefreshControl } from '@wren/mobile-ui';
import { useCallback, useEffect, useRef } from 'react';
import { type FlatList, ScrollView } from 'react-native';
import { AnalyticSegmentSource } from '../../../analytics';
import { useScrollAnimationHandler } from '../../../chrome';
import { markQueryAsExpired } from '../../../client/expiryMarks';
import { ErrorScreen, RowsLoading } from '../../../panels';
import type { PatientType } from '../../../queries/patientType';
import { billingWindow } from '../billingWindow';
import { keyOf, type UnifiedMessage } from '../records/UnifiedMessage';
import { type MessagingScreenProps, MessagingStackRoutes } from '../routes';
import { EmptyMessagesList } from './EmptyMessagesList';
import { MessageListItem } from './MessageListItem';

interface MessagesViewProps extends MessagingScreenProps<'MessagesScreen'> {
  messages: UnifiedMessage[];
  patientType: PatientType;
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

export const MessagesView = ({
  messages,
  patientType,
  loading,
  error,
  refetch,
  navigation,
  route,
}: MessagesViewProps) => {
  const onScroll = useScrollAnimationHandler();
  const list = useRef<FlatList<UnifiedMessage>>(null);
  const { retry, isRetrying } = useRetry(refetch);
  const shouldScrollToTop =
    useIsFocused() && !loading && messages.length > 0 && route.params?.shouldScrollToTop;

  useEffect(() => {
    if (!shouldScrollToTop) return;
    navigation.setParams({ shouldScrollToTop: false });
    setTimeout(() => list.current?.scrollToOffset({ offset: 0, animated: true }), 100);
  }, [shouldScrollToTop, navigation]);

  const openThread = useCallback(
    (message: UnifiedMessage) => navigation.navigate(MessagingStackRoutes.MessageThreadScreen, { message }),
    [navigation],
  );

  const refresh = () => {
    expireLookUps();
    void retry();
  };

  if (error) {
    return (
      <ScrollView refreshControl={<WuiRefreshControl refreshing={false} onRefresh={retry} />}>
        <ErrorScreen error={error} source={AnalyticSegmentSource.sharedMessaging} />
      </ScrollView>
    );
  }
  if (loading) return <RowsLoading testID="messages-loading" variant="avatar" />;
  return (
    <WuiList
      ref={list}
      testID="messages-list"
      data={messages}
      keyExtractor={keyOf}
      renderItem={({ item }) => <MessageListItem item={item} onPress={openThread} />}
      dividerStyle="dividerOnlyleftMargin"
      refreshing={isRetrying}
      onRefresh={refresh}
      onScroll={onScroll}
      scrollEventThrottle={5}
      ListEmptyComponent={<EmptyMessagesList type={patientType} />}
    />
  );
};
