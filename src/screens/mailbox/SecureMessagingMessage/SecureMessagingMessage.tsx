import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Icon, IconButton } from '#/components/base';
import { ScreenSpinner } from '#/components/base/ScreenSpinner';
import { BottomButtons } from '#/components/partial/BottomButtons';
import { ErrorMessage } from '#/components/partial/ErrorMessage';
import { spacing } from '#/components/theme';
import { jump, useGoBack, useRouteParams } from '#/core/routing';
import { useAmwellMessaging } from '#/core/telehealth/amwellMessaging';
import { MessageBody } from './MessageBody';
import { quoteOf } from './quote';
import { useDeletion } from './useDeletion';
import { type MessageDetails, useMessageDetails } from './useMessageDetails';

/** Shows one secure message, with delete and reply actions. */
export const SecureMessagingMessage = () => {
  const { hash, mailbox, isUnread } = useRouteParams<'SecureMessagingMessage'>();
  const { t } = useTranslation('screen-SecureMessagingMessage');
  const { t: tCommon } = useTranslation();
  const { begin, decrementUnreadCount } = useAmwellMessaging();
  const { details, error } = useMessageDetails(mailbox, hash);
  const goBack = useGoBack();
  const askToDelete = useDeletion(details?.subject || t('noSubject'));

  useEffect(() => {
    if (isUnread) decrementUnreadCount();
  }, [isUnread, decrementUnreadCount]);

  const reply = (message: MessageDetails) => {
    begin({
      replyToMessageHash: hash,
      recipientName: message.senderName,
      subject: `RE: ${message.subject ?? ''}`,
      body: quoteOf(message),
    });
    jump(['SecureMessagingComposerStack', 'Editor']);
  };

  return (
    <SafeAreaView edges={['top', 'left', 'right']} style={styles.screen}>
      <View style={styles.bar}>
        <IconButton
          icon="arrow-left"
          size="small"
          variant="secondary"
          aria-label={tCommon('accessibility.back')}
          onPress={goBack}
        />
        {details && (
          <Pressable
            role="button"
            aria-label={t('accessibility.deleteMessage')}
            onPress={askToDelete}
            style={styles.trash}
          >
            <Icon name="trash-2" color="brandPrimary" />
          </Pressable>
        )}
      </View>
      {!details && !error && <ScreenSpinner />}
      {error && <ErrorMessage title={t('error.title')} subtitle={error.message || t('error.noMessage')} />}
      {details && <MessageBody details={details} />}
      {details && 'canReply' in details && (
        <BottomButtons
          primary={{
            title: t(details.canReply ? 'reply' : 'replyDisabled'),
            isDisabled: !details.canReply,
            onPress: () => reply(details),
          }}
        />
      )}
    </SafeAreaView>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1 },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: spacing.standard,
  },
  trash: { padding: 10 },
});
