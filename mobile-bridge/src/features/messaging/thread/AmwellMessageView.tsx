import { type AWSDKAttachment, fileEndingOf, files } from '@wren/device';
import {
  cleanHtml,
  getSpaceFromToken,
  SafeHtml,
  themedStyles,
  useTheme,
  useToast,
  WuiSkeleton,
  WuiText,
} from '@wren/mobile-ui';
import { useTranslation } from 'react-i18next';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { AnalyticSegmentSource } from '../../../analytics';
import { Divider } from '../../../chrome';
import { ErrorScreen } from '../../../panels';
import { SvgAssets } from '../../../pictures';
import { AFTERCARE_SUPPORT_PHONE_NUMBER } from '../constants';
import type { AmwellRow } from '../records/UnifiedMessage';
import { MessageThreadListItem, ThreadTitle } from './MessageThreadListItem';
import { useAmwellMessageDetail } from './useAmwellMessageDetail';
import { usePatientName } from './usePatientName';

const openAttachment = async ({ name, mimeType, base64Data }: AWSDKAttachment) =>
  files.view(await files.write(name, fileEndingOf(name, mimeType), base64Data));

export const AmwellMessageView = ({ message }: { message: AmwellRow }) => {
  const { t } = useTranslation('messaging');
  const styles = getStylesWithTheme(useTheme().theme);
  const patientName = usePatientName();
  const toast = useToast();
  const { messageDetails, errorMessage } = useAmwellMessageDetail(message.rawMessage);

  if (errorMessage)
    return <ErrorScreen error={errorMessage} source={AnalyticSegmentSource.viewMessageThread} />;
  const { rawMessage } = message;
  const senderName = messageDetails?.senderName ?? ('senderName' in rawMessage ? rawMessage.senderName : '');
  const attachments = messageDetails?.attachments ?? [];
  return (
    <>
      <ThreadTitle text={message.subject} />
      <ScrollView showsVerticalScrollIndicator={false}>
        <MessageThreadListItem
          senderDisplayName={senderName}
          isOwn={senderName === patientName}
          logo={SvgAssets.LogoOriole}
          time={message.timestamp}
        >
          {messageDetails ? (
            <SafeHtml html={cleanHtml(messageDetails.messageBody)} maxFontSizeMultiplier={1.33} />
          ) : (
            <View role="progressbar" aria-label="Loading">
              <WuiSkeleton.Text width="90%" />
            </View>
          )}
        </MessageThreadListItem>
        <View style={styles.foot}>
          {attachments.length > 0 && <WuiText text={`${t('attachments')}:`} />}
          {attachments.map((attachment, at) => (
            <Pressable
              key={at}
              role="button"
              onPress={() =>
                openAttachment(attachment).catch(() => toast.show(t('amwellErrorOpeningAttachment')))
              }
              style={styles.attachment}
            >
              <WuiText text={attachment.name} textVariant="font-subheading-1" style={styles.link} />
            </Pressable>
          ))}
          <Divider style={styles.divider} />
          <WuiText
            text={t('amwellMessageNotification', { phone: AFTERCARE_SUPPORT_PHONE_NUMBER })}
            style={styles.notice}
          />
        </View>
      </ScrollView>
    </>
  );
};

const getStylesWithTheme = themedStyles(({ colors, spacing }) =>
  StyleSheet.create({
    foot: {
      paddingHorizontal: getSpaceFromToken(spacing['space-100']),
      paddingBottom: getSpaceFromToken(spacing['space-100']),
    },
    attachment: { minHeight: 44, justifyContent: 'center' },
    link: { color: colors['color-text-link-default'] },
    divider: { marginVertical: getSpaceFromToken(spacing['space-80']) },
    notice: { color: colors['color-text-hint'] },
  }),
);
