import { htmlFromText } from '@wren/mobile-ui';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Divider, Text } from '#/components/base';
import { SecureMessagingMessageContent } from '#/components/partial/SecureMessagingMessageContent';
import { spacing } from '#/components/theme';
import { InitialsAvatar } from '#/screens/mailbox/InitialsAvatar';
import { SupportDisclaimer } from '#/screens/mailbox/SupportDisclaimer';
import { Attachments } from './Attachments';
import { sentTextOf } from './quote';
import type { MessageDetails } from './useMessageDetails';

export const MessageBody = ({ details }: { details: MessageDetails }) => {
  const { subject, senderName, sentAt, messageBody, attachments } = details;
  const { t } = useTranslation('screen-SecureMessagingMessage');

  return (
    <ScrollView tabIndex={0} contentContainerStyle={styles.content}>
      <Text role="heading" variant="title2">
        {subject || t('noSubject')}
      </Text>
      <View style={styles.sender}>
        <InitialsAvatar name={senderName} size="small" />
        <View style={styles.senderTexts}>
          <Text variant="body1Bold">{senderName}</Text>
          <Text variant="body2" color="textSecondary">
            {sentTextOf(sentAt)}
          </Text>
        </View>
      </View>
      <Divider marginVertical="standard" />
      <SecureMessagingMessageContent content={messageBody || htmlFromText(t('noContent'))} />
      {attachments?.length > 0 && <Attachments attachments={attachments} />}
      <SupportDisclaimer namespace="screen-SecureMessagingMessage" />
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  content: { paddingHorizontal: spacing.gutter, paddingBottom: spacing.gutter },
  sender: { flexDirection: 'row', alignItems: 'center', gap: spacing.standard, marginTop: spacing.standard },
  senderTexts: { flex: 1 },
});
