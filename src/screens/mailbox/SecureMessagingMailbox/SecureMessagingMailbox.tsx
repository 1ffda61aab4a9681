import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { AmwellMessagingModule, type AWSDKContact, resumeSigningIn } from '@wren/device';
import { BottomInset, loadState, useOnReturn, WuiRefreshControl } from '@wren/mobile-ui';
import { use, useCallback, useEffectEvent, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { FlatList, ScrollView, StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { secureMessagingNoMessages } from '#/asset/img/index.generated';
import { Spinner } from '#/components/base';
import { ScreenSpinner } from '#/components/base/ScreenSpinner';
import { SecureMessagingMailboxListItem } from '#/components/partial';
import { EmptyStateCta } from '#/components/partial/EmptyStateCta';
import { ErrorMessage } from '#/components/partial/ErrorMessage';
import { spacing } from '#/components/theme';
import { useRouteParams } from '#/core/routing';
import { selectors } from '#/core/store/telehealth';
import type { FolderEntry } from '#/screens/mailbox/readFolder';
import { reportPress } from '#/screens/mailbox/reportPress';
import { Contacts } from './Contacts';
import { useFolder } from './useFolder';

/** One folder of secure messages. It reloads whenever it gains focus. */
export const SecureMessagingMailbox = () => {
  // The tab bar includes the bottom inset.
  const isAboveTabBar = use(BottomTabBarHeightContext) !== undefined;
  const { mailbox } = useRouteParams<'Inbox' | 'Sent'>();
  const { t } = useTranslation('screen-SecureMessagingMailbox');
  const navigation = useNavigation();
  const isAuthExpired = useSelector(selectors.isAuthExpiredSelector);
  const { messages, loading, error, reload, refresh, update, loadMore } = useFolder(mailbox);
  const [contacts, setContacts] = useState<AWSDKContact[]>([]);

  const getContacts = () => {
    if (mailbox === 'inbox') AmwellMessagingModule.getContacts().then(setContacts, () => {});
  };

  const loadAll = () => {
    // After several failures the sign-in to the vendor has given up.
    resumeSigningIn();
    void reload();
    getContacts();
  };

  const loadOnFocus = useEffectEvent(() => {
    // While an expired sign-in is being renewed, the screen stays as it is. The folder loads again afterwards.
    if (isAuthExpired && (messages || error || loading)) resumeSigningIn();
    else if (loading !== 'first') loadAll();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: a renewed sign-in loads the folder again
  useFocusEffect(useCallback(() => loadOnFocus(), [isAuthExpired]));

  useOnReturn(() => {
    if (!navigation.isFocused()) return;
    if (messages) void update();
    else if (error) loadAll();
  });

  const handlePressMessage = (message: FolderEntry) => {
    const { hash } = message;
    reportPress(`Message (${mailbox})`, { message_id: hash });
    // Not `jump`: the mailbox's stack is mounted twice, and the message opens in this one.
    navigation.navigate('SecureMessagingMessage', {
      hash,
      mailbox,
      isUnread: 'isUnread' in message && message.isUnread,
    });
  };

  const state = loadState(
    { data: messages, loading: Boolean(loading), error },
    loading === 'first' ? undefined : messages,
  );
  if (state === 'loading') return <ScreenSpinner />;
  if (state === 'failed')
    return (
      <ErrorMessage
        title={t('error.title')}
        subtitle={error?.message}
        buttonLabel={t('error.cta')}
        onPress={loadAll}
      />
    );
  if (state === 'empty')
    return (
      <ScrollView contentContainerStyle={styles.empty}>
        <EmptyStateCta
          imageSource={secureMessagingNoMessages}
          title={t('noMessages.title')}
          titleVariant="title3"
          subtitle={t(`noMessages.${mailbox}Description`)}
        />
      </ScrollView>
    );

  return (
    <FlatList
      data={messages}
      keyExtractor={({ hash }) => hash}
      renderItem={({ item }) => (
        <SecureMessagingMailboxListItem message={item} onPress={() => handlePressMessage(item)} />
      )}
      contentContainerStyle={styles.list}
      onEndReached={loadMore}
      onEndReachedThreshold={0.5}
      refreshControl={
        <WuiRefreshControl refreshing={loading === 'refresh'} onRefresh={() => refresh().then(getContacts)} />
      }
      ListFooterComponent={
        <>
          {loading && <Spinner style={styles.spinner} />}
          {contacts.length > 0 && <Contacts contacts={contacts} />}
          {!isAboveTabBar && <BottomInset />}
        </>
      }
    />
  );
};

const styles = StyleSheet.create({
  list: { paddingHorizontal: spacing.gutter },
  empty: { flexGrow: 1, justifyContent: 'center', padding: spacing.gutter },
  spinner: { alignSelf: 'center', marginVertical: spacing.standard },
});
