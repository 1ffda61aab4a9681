import { useIsFocused } from '@react-navigation/native';
import { WuiList } from '@wren/mobile-ui';
import { useCallback, useEffect, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import type { FlatList } from 'react-native';
import { useScrollAnimationHandler } from '../../../chrome';
import { MissingPartNotice } from '../../../panels/MissingPartNotice';
import type { PatientType } from '../../../queries/patientType';
import { keyOf, type UnifiedMessage } from '../records/UnifiedMessage';
import { type MessagingScreenProps, MessagingStackRoutes } from '../routes';
import { EmptyMessagesList } from './EmptyMessagesList';
import { MessageListItem } from './MessageListItem';

interface MessagesListProps extends MessagingScreenProps<'MessagesScreen'> {
  messages: UnifiedMessage[];
  /** Whether newer messages may be missing. */
  isIncomplete: boolean;
  patientType: PatientType;
  refreshing: boolean;
  onRefresh: () => void;
}

export const MessagesList = ({
  messages,
  isIncomplete,
  patientType,
  refreshing,
  onRefresh,
  navigation,
  route,
}: MessagesListProps) => {
  const { t } = useTranslation('messaging');
  const list = useRef<FlatList<UnifiedMessage>>(null);
  const shouldScrollToTop = useIsFocused() && messages.length > 0 && route.params?.shouldScrollToTop;

  useEffect(() => {
    if (!shouldScrollToTop) return;
    navigation.setParams({ shouldScrollToTop: false });
    setTimeout(() => list.current?.scrollToOffset({ offset: 0, animated: true }), 100);
  }, [shouldScrollToTop, navigation]);

  const openThread = useCallback(
    (message: UnifiedMessage) => navigation.navigate(MessagingStackRoutes.MessageThreadScreen, { message }),
    [navigation],
  );

  return (
    <WuiList
      ref={list}
      testID="messages-list"
      data={messages}
      keyExtractor={keyOf}
      renderItem={({ item }) => <MessageListItem item={item} onPress={openThread} />}
      dividerStyle="dividerOnlyleftMargin"
      refreshing={refreshing}
      onRefresh={onRefresh}
      onScroll={useScrollAnimationHandler()}
      scrollEventThrottle={5}
      ListHeaderComponent={isIncomplete ? <MissingPartNotice text={t('messagesNotLoaded')} /> : undefined}
      ListEmptyComponent={<EmptyMessagesList type={patientType} />}
    />
  );
};
