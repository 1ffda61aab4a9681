import { NetworkStatus } from '@apollo/client';
import { useIsFocused } from '@react-navigation/native';
import { useRetry, WuiIcon, WuiList, WuiRefreshControl } from '@wren/mobile-ui';
import { useCallback, useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { type FlatList, Pressable, ScrollView, StyleSheet } from 'react-native';
import { AnalyticSegmentSource, useOncePerFocus } from '../../../analytics';
import { RootView, useScrollAnimationHandler, withScrollAnimation } from '../../../chrome';
import { markQueryAsExpired } from '../../../client/expiryMarks';
import { AppContextType, useApp } from '../../../contract';
import { ErrorScreen, RowsLoading, useHeaderTitle } from '../../../panels';
import { SvgAssets } from '../../../pictures';
import { usePatientAttributionData } from '../../../queries';
import { determinePatientTypeFromBrands } from '../../../queries/patientType';
import { billingWindow } from '../billingWindow';
import { keyOf, type UnifiedMessage } from '../records/UnifiedMessage';
import { type MessagingScreenProps, MessagingStackRoutes } from '../routes';
import { BottomSheetMessagingUnavailable } from '../support/sheets';
import { useMessagingEvent } from '../useMessagingEvent';
import { EmptyMessagesList } from './EmptyMessagesList';
import { HeaderSingleLine } from './HeaderSingleLine';
import { MessageListItem } from './MessageListItem';
import { useMessages } from './useMessages';

/** A pull to refresh also expires the queries of the new-message flow. */
const expireLookUps = () => {
  markQueryAsExpired('SUGGESTED_PROVIDERS');
  markQueryAsExpired('GET_BILLING_APPOINTMENTS', billingWindow());
  markQueryAsExpired('GET_MEDICATIONS', { medicationType: 'ACTIVE' });
};

const NewMessageButton = ({ disabled, onPress }: { disabled: boolean; onPress: () => void }) => {
  const { t } = useTranslation('messaging');
  const kestrelIcon = disabled ? SvgAssets.CreateMessageKestrelDisabled : SvgAssets.CreateMessageKestrel;
  const src = useApp().appContext === AppContextType.wren ? SvgAssets.CreateMessageWren : kestrelIcon;
  return (
    <Pressable
      role="button"
      aria-label={t('newMessage')}
      disabled={disabled}
      onPress={onPress}
      style={styles.newMessage}
    >
      <WuiIcon.Simple src={src} iconSize="size-24" />
    </Pressable>
  );
};

export const MessagesScreen = withScrollAnimation(
  ({ navigation, route }: MessagingScreenProps<'MessagesScreen'>) => {
    const { appContext } = useApp();
    const recordEvent = useMessagingEvent();
    const onScroll = useScrollAnimationHandler();
    const list = useRef<FlatList<UnifiedMessage>>(null);
    const { messages, error, serviceLayerNetworkStatus: status, refetch } = useMessages();
    const { retry, isRetrying } = useRetry(refetch);
    const attribution = usePatientAttributionData();
    const [isSheetOpen, setIsSheetOpen] = useState(false);

    const type = determinePatientTypeFromBrands(attribution.data);
    const isEmpty = messages.length === 0;
    const loading =
      status === NetworkStatus.loading || status === NetworkStatus.refetch || attribution.loading;
    // Without the attribution data, an empty inbox would wrongly tell the patient that they have had no
    // visit.
    const failure = error ?? (isEmpty && !attribution.data?.patient ? attribution.error : undefined);
    const shouldScrollToTop = useIsFocused() && !loading && !isEmpty && route.params?.shouldScrollToTop;

    useOncePerFocus(status === NetworkStatus.ready && !attribution.loading, () =>
      recordEvent('viewInbox', { noData: String(isEmpty) }),
    );

    useEffect(() => {
      if (!shouldScrollToTop) return;
      navigation.setParams({ shouldScrollToTop: false });
      setTimeout(() => list.current?.scrollToOffset({ offset: 0, animated: true }), 100);
    }, [shouldScrollToTop, navigation]);

    const openThread = useCallback(
      (message: UnifiedMessage) => navigation.navigate(MessagingStackRoutes.MessageThreadScreen, { message }),
      [navigation],
    );

    const startMessage = () => {
      recordEvent('clickNewMessage', { initiatedSource: AnalyticSegmentSource.inbox });
      if (type === 'oriole') setIsSheetOpen(true);
      else navigation.navigate(MessagingStackRoutes.SelectCategoryScreen);
    };

    const refresh = () => {
      if (attribution.error) attribution.refetch().catch(() => {});
      if (!failure) expireLookUps();
      void retry();
    };

    const body = () => {
      if (failure) {
        return (
          <ScrollView refreshControl={<WuiRefreshControl refreshing={false} onRefresh={refresh} />}>
            <ErrorScreen error={failure} source={AnalyticSegmentSource.sharedMessaging} />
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
          ListEmptyComponent={<EmptyMessagesList type={type} />}
        />
      );
    };

    const canWrite =
      !isEmpty || !(type === 'oriole' || (type === 'newPatient' && appContext === AppContextType.kestrel));

    return (
      <RootView edges={['top', 'left', 'right']}>
        <HeaderSingleLine
          title={useHeaderTitle()}
          right={<NewMessageButton disabled={!canWrite} onPress={startMessage} />}
        />
        {body()}
        <BottomSheetMessagingUnavailable isOpen={isSheetOpen} handleClose={() => setIsSheetOpen(false)} />
      </RootView>
    );
  },
);

const styles = StyleSheet.create({
  newMessage: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
