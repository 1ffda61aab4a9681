import { useIsLocked } from '@wren/mobile-ui';
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet } from 'react-native';
import { type Edge, SafeAreaView } from 'react-native-safe-area-context';
import { Checkbox, Divider, Icon, Text, TextInput } from '#/components/base';
import { ClearButton } from '#/components/base/ClearButton';
import { FormFrame } from '#/components/forms/FormFrame';
import { SecureMessagingMessageContent } from '#/components/partial/SecureMessagingMessageContent';
import { spacing } from '#/components/theme';
import { isAndroid } from '#/core/platform';
import { useAmwellMessaging } from '#/core/telehealth/amwellMessaging';
import { EditorBar } from './EditorBar';
import { useAttachmentSheet } from './useAttachmentSheet';

/** Only on Android does the composer extend under the status bar. */
const EDGES: Edge[] = isAndroid ? ['top', 'right', 'bottom', 'left'] : ['right', 'left'];

/** Edits a message or a reply. All input is saved to the draft, so that going back loses nothing. */
export const Editor = () => {
  const { t } = useTranslation('screen-SecureMessagingComposer-Editor');
  const { subject, body, attachment, includeHealthSummary, ...draft } = useAmwellMessaging();
  const showAttachmentSheet = useAttachmentSheet();
  const isLocked = useIsLocked();

  return (
    <SafeAreaView edges={EDGES} style={styles.screen}>
      <EditorBar />
      <FormFrame edges={[]}>
        <TextInput
          aria-label={t('accessibility.subject')}
          placeholder={t('subjectPlaceholder')}
          value={subject ?? ''}
          onChangeText={draft.setSubject}
          after={
            subject ? (
              <ClearButton label={t('accessibility.clearSubject')} onPress={() => draft.setSubject(null)} />
            ) : undefined
          }
        />
        {attachment ? (
          <TextInput
            readOnly
            aria-label={t('accessibility.attachment')}
            value={attachment.name}
            after={
              <ClearButton
                label={t('accessibility.removeAttachment')}
                onPress={() => draft.setAttachment(null)}
              />
            }
            style={styles.attachment}
          />
        ) : (
          <Pressable role="button" disabled={isLocked} onPress={showAttachmentSheet} style={styles.row}>
            <Icon name="link" color="brandPrimary" />
            <Text variant="body1Bold" color="brandPrimary" style={styles.label}>
              {t('attachAFile')}
            </Text>
          </Pressable>
        )}
        <Pressable
          role="checkbox"
          aria-checked={includeHealthSummary}
          aria-label={t('includeHealthSummary')}
          disabled={isLocked}
          onPress={() => draft.setIncludeHealthSummary(!includeHealthSummary)}
          style={styles.row}
        >
          <Checkbox checked={includeHealthSummary} />
          <Text variant="body2" style={styles.label}>
            {t('includeHealthSummary')}
          </Text>
        </Pressable>
        <Divider marginVertical="condensed" />
        <SecureMessagingMessageContent editable content={body ?? ''} onContentChanged={draft.setBody} />
      </FormFrame>
    </SafeAreaView>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1 },
  attachment: { marginTop: spacing.condensed },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.condensed,
    minHeight: 44,
    marginTop: spacing.condensed,
  },
  label: { flex: 1 },
});
