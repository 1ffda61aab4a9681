import { type AWSDKAttachment, fileEndingOf, files } from '@wren/device';
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, View } from 'react-native';
import { Text } from '#/components/base';
import { usePending } from '#/components/partial/usePending';
import { spacing } from '#/components/theme';
import { jump } from '#/core/routing';
import { useErrorToast } from '#/screens/mailbox/useErrorToast';

/** A PDF opens in the viewer; any other file goes to the share sheet. */
export const Attachments = ({ attachments }: { attachments: AWSDKAttachment[] }) => {
  const { t } = useTranslation('screen-SecureMessagingMessage');
  const { showError } = useErrorToast();
  const { isPending, track } = usePending();

  const handlePressAttachment = (attachment: AWSDKAttachment) => {
    const { name, mimeType, base64Data } = attachment;
    if (mimeType === 'application/pdf')
      jump('PdfViewer', {
        title: name.replace('.pdf', ''),
        source: { uri: `data:${mimeType};base64,${base64Data}` },
      });
    else
      track(files.write(name, fileEndingOf(name, mimeType), base64Data).then(files.share).catch(showError));
  };

  return (
    <View style={styles.attachments}>
      <Text role="heading" variant="body1Bold">
        {t('attachmentHeader')}
      </Text>
      {attachments.map((attachment, index) => (
        <Pressable
          key={index}
          role="button"
          // Android refuses to share while its sheet is open, which would show as an error.
          disabled={isPending}
          onPress={() => handlePressAttachment(attachment)}
          style={styles.link}
        >
          <Text variant="body1Bold" color="brandPrimary" style={styles.name}>
            {attachment.name}
          </Text>
        </Pressable>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  attachments: { marginTop: spacing.gutter },
  link: { minHeight: 44, justifyContent: 'center' },
  name: { textDecorationLine: 'underline' },
});
