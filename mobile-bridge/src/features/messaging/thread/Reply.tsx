import {
  getSizeFromToken,
  getSpaceFromToken,
  themedStyles,
  useTheme,
  WuiButton,
  WuiInput,
} from '@wren/mobile-ui';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { MessageType } from '../../../schema/enumerations';
import { MAX_MESSAGE_LENGTH } from '../constants';
import { getMessageCategory } from '../MessageCategory';
import { useReplyToMessage, useSendNewMessage } from '../records/mutations';
import { ADMIN, type ServiceLayerRow } from '../records/UnifiedMessage';
import { CharacterHint } from '../sending/CharacterHint';
import { useDraft } from '../sending/useDraft';
import { useGoBackConfirm } from '../sending/useGoBackConfirm';
import { useSendOutcome } from '../sending/useSendOutcome';
import { useStaff } from '../useStaff';

/** Replies to a thread. Under a test result, which has no thread yet, it starts one about that result. */
export const Reply = ({ message }: { message: ServiceLayerRow }) => {
  const { t } = useTranslation('messaging');
  const styles = getStylesWithTheme(useTheme().theme);
  const reply = useReplyToMessage();
  const sendNewMessage = useSendNewMessage();
  const staff = useStaff();
  const thread = `thread ${message.id} ${message.rawMessage.documentType}`;
  const segments = { isReply: 'true', messageCategory: getMessageCategory(message) };
  const { send, isSending, onFooterLayout, failureSheet } = useSendOutcome(segments, thread);
  const draft = useDraft(thread, { text: '' });
  const { text } = draft;
  const hasText = text.trim() !== '';
  useGoBackConfirm(hasText && !isSending, draft.discard);

  const request = () => {
    const { documentId, documentType, messageThreads } = message.rawMessage;
    if (!documentType) return reply({ text, messageThreadId: Number(message.id) });
    return sendNewMessage({
      subject: message.subject,
      text,
      messageType: MessageType.PATIENTCASE_CLINICALQUESTION,
      providerId: messageThreads?.[0]?.sender?.provider?.providerId,
      associatedDocument: { documentId: String(documentId), documentType },
    });
  };

  const onSend = () => {
    const name = message.title === ADMIN ? staff.name : message.title;
    return send({ request, draft, failureText: t('messageToFailedToSend', { name }) });
  };

  return (
    <View onLayout={onFooterLayout} style={styles.box}>
      <WuiInput
        type="textarea"
        aria-label={t('typeYourMessage')}
        placeholder={t('typeYourMessage')}
        value={text}
        onChangeText={value => draft.edit({ text: value })}
        outlineStyle={styles.noOutline}
        style={styles.field}
      />
      <View style={styles.footer}>
        <CharacterHint text={text} limit={MAX_MESSAGE_LENGTH} />
        <WuiButton
          text={t('send')}
          buttonSize="small"
          pressableProps={{ testID: 'send-button' }}
          isDisabled={!hasText || text.length > MAX_MESSAGE_LENGTH || isSending}
          isOnPressLoadingEnabled={isSending}
          onPress={onSend}
        />
      </View>
      {failureSheet}
    </View>
  );
};

const getStylesWithTheme = themedStyles(({ border, colors, size, spacing }) =>
  StyleSheet.create({
    box: {
      borderTopWidth: getSizeFromToken(border.width['border-width-20']),
      borderColor: colors['color-border-divider'],
    },
    field: {
      minHeight: getSizeFromToken(size['size-240']),
      maxHeight: getSizeFromToken(size['size-720']),
      paddingHorizontal: getSpaceFromToken(spacing['space-100']),
    },
    noOutline: { borderWidth: 0 },
    footer: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'flex-end',
      gap: getSpaceFromToken(spacing['space-80']),
      paddingVertical: getSpaceFromToken(spacing['space-60']),
      paddingHorizontal: getSpaceFromToken(spacing['space-100']),
    },
  }),
);
