import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { IconButton, Text } from '#/components/base';
import { spacing } from '#/components/theme';
import { useGoBack } from '#/core/routing';
import { useAmwellMessaging } from '#/core/telehealth/amwellMessaging';
import { useSend } from './useSend';

/** The back button, the recipient and the send button. */
export const EditorBar = () => {
  const { t } = useTranslation('screen-SecureMessagingComposer-Editor');
  const { t: tCommon } = useTranslation();
  const handleGoBack = useGoBack();
  const { recipientName, replyToMessageHash, subject, body } = useAmwellMessaging();
  const { handlePressSend, isSending } = useSend();

  return (
    <View style={styles.bar}>
      <IconButton
        icon={replyToMessageHash ? 'x' : 'arrow-left'}
        size="small"
        variant="secondary"
        hitSlop={10}
        aria-label={tCommon(replyToMessageHash ? 'accessibility.close' : 'accessibility.back')}
        onPress={handleGoBack}
      />
      <Text role="heading" variant="body1Bold" textAlign="center" numberOfLines={1} style={styles.recipient}>
        {recipientName}
      </Text>
      <IconButton
        icon="send"
        size="small"
        variant="primaryInverse"
        aria-label={t('accessibility.sendMessage')}
        isDisabled={!subject || !body}
        isLoading={isSending}
        onPress={handlePressSend}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.condensed,
    paddingTop: spacing.standard,
    paddingHorizontal: spacing.standard,
  },
  recipient: { flex: 1 },
});
