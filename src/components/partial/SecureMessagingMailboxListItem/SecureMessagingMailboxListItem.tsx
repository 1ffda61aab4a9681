import type { AWSDKInboxMessage, AWSDKSentMessage } from '@wren/device';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Icon, ListItem, type ListItemProps, Text } from '#/components/base';
import { spacing } from '#/components/theme';
import { dateTextOf, previewOf } from './entryTexts';

type Message = AWSDKInboxMessage | AWSDKSentMessage;

const glyphOf = (message: Message) => {
  if (!('isUnread' in message)) return { name: 'send', color: 'objectSubtle' } as const;
  return message.isUnread
    ? ({ name: 'filled-mail', color: 'brandSecondary' } as const)
    : ({ name: 'open-mail', color: 'objectSubtle' } as const);
};

export const SecureMessagingMailboxListItem = ({
  message,
  ...rest
}: ListItemProps & { message: Message }) => {
  const { t } = useTranslation('partial-SecureMessagingMailboxListItem');
  const name = 'isUnread' in message ? message.senderName : message.recipientNames.join(', ');
  const date = dateTextOf(message.sentAt, t('yesterday'));
  const subject = message.subject || t('noSubject');
  const preview = previewOf(message.bodyPreview ?? '');
  const glyph = glyphOf(message);

  return (
    <ListItem aria-label={[name, date, subject].join(', ')} accessibilityHint={preview} {...rest}>
      <Icon {...glyph} size={16} testID={glyph.name} style={styles.glyph} />
      <View style={styles.texts}>
        <View style={styles.firstLine}>
          <Text variant="body1Bold" numberOfLines={1} style={styles.name}>
            {`${name} `}
          </Text>
          <Text variant="body2" color="textSecondary">
            {date}
          </Text>
        </View>
        <Text variant="body2">{subject}</Text>
        {preview !== '' && (
          <Text variant="body2" color="textSecondary" numberOfLines={1}>
            {preview}
          </Text>
        )}
      </View>
    </ListItem>
  );
};

const styles = StyleSheet.create({
  glyph: { alignSelf: 'flex-start', marginTop: spacing.base, marginRight: spacing.condensed },
  texts: { flex: 1, gap: spacing.base },
  firstLine: { flexDirection: 'row', alignItems: 'center', gap: spacing.base },
  name: { flex: 1 },
});
