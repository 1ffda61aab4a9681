import { type AmwellAttachment, AmwellModule, crashLog } from '@wren/device';
import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { PixelRatio, StyleSheet, View } from 'react-native';
import { Button, ClearButton, Icon, RootView, Text, TextInput } from '#/components/base';
import { BottomButtons } from '#/components/partial/BottomButtons';
import { spacing } from '#/components/theme';
import { AnalyticEventName } from '#/core/analytics/productEvents';
import { recordTelehealthEvent } from '#/core/telehealth/recordTelehealthEvent';
import { errorToast, useToasts } from '#/core/toasts';
import { StepTitle } from '#/screens/telehealth/steps/StepParts';
import { useNextStep } from '#/screens/telehealth/steps/useNextStep';
import { useViewEvent } from '#/screens/telehealth/steps/useViewEvent';
import { getFormattedFilename, refusalOf } from './attachmentRules';
import { useAttachmentPicker } from './useAttachmentPicker';

const ALLOWED_FILES =
  'Allowed\u00a0files\u00a0are .pdf, .doc, .jpg, .gif, .png, .bmp, .flv, .mpg, .mp4, and must be no larger than 20 MB.';

export const TelehealthAttachments = () => {
  const { t } = useTranslation('screen-Telehealth-PreVisit-TelehealthAttachments');
  const { showToast } = useToasts();
  const {
    goOn,
    saveAndGoOn,
    isWriting: isUploading,
  } = useNextStep('TelehealthDemographicOverview', t('toast.errorUploadingAttachment'));
  const [attachments, setAttachments] = useState<AmwellAttachment[]>([]);
  const [failed, setFailed] = useState<AmwellAttachment[]>([]);
  // Finished and in-flight uploads, so that a second "Continue" doesn't resend them.
  const uploads = useRef(new Map<AmwellAttachment, Promise<void>>()).current;
  useViewEvent(AnalyticEventName.AmwellViewShareDocuments);

  const addAttachment = (picked: AmwellAttachment) => {
    const refusal = refusalOf(picked, attachments);
    if (refusal) showToast(errorToast(t(refusal)));
    else setAttachments(listed => [...listed, picked]);
  };
  const openPicker = useAttachmentPicker(addAttachment);

  const handleRemoveAttachment = (removed: AmwellAttachment) =>
    setAttachments(listed => listed.filter(other => other !== removed));

  const upload = async (attachment: AmwellAttachment) => {
    try {
      await AmwellModule.uploadAttachment(attachment);
      recordTelehealthEvent(AnalyticEventName.AmwellViewShareDocumentsAttachedDocument);
    } catch (error) {
      uploads.delete(attachment);
      setFailed(others => [...others, attachment]);
      throw error;
    }
  };

  const uploadAll = () => {
    const pending = attachments.filter(attachment => !uploads.has(attachment));
    if (pending.length)
      crashLog.log(`TelehealthAttachments_uploadAttachments() - Uploading ${pending.length} attachment(s)`);
    setFailed([]);
    for (const attachment of pending) uploads.set(attachment, upload(attachment));
    return Promise.all(attachments.map(attachment => uploads.get(attachment)));
  };

  return (
    <>
      <RootView>
        <StepTitle title={t('title')} subtitle={t('subtitle')} />
        <Text variant="body2" color="textSecondary">
          {ALLOWED_FILES}
        </Text>
        <View style={styles.list}>
          {attachments.map(attachment => (
            <TextInput
              key={attachment.fileName}
              readOnly
              aria-label={attachment.fileName}
              value={getFormattedFilename(attachment.fileName, PixelRatio.get())}
              hasError={failed.includes(attachment)}
              showErrorIcon={false}
              before={<Icon name="file-text" />}
              after={
                <ClearButton
                  label={t('accessibility.removeAttachment')}
                  onPress={() => handleRemoveAttachment(attachment)}
                />
              }
            />
          ))}
          {attachments.length > 0 && (
            <Button
              variant="text"
              title={t('buttonAttachAnother')}
              // A file added now wouldn't be uploaded before the next step.
              isDisabled={isUploading}
              onPress={openPicker}
              style={styles.another}
            />
          )}
        </View>
      </RootView>
      {attachments.length ? (
        <BottomButtons
          variant="vertical"
          primary={{
            title: t('buttonContinue'),
            isLoading: isUploading,
            onPress: () => saveAndGoOn(uploadAll),
          }}
        />
      ) : (
        <BottomButtons
          variant="vertical"
          primary={{ title: t('buttonAttachFile'), onPress: openPicker }}
          secondary={{ title: t('buttonNotNow'), onPress: goOn }}
        />
      )}
    </>
  );
};

const styles = StyleSheet.create({
  list: { gap: spacing.standard, marginTop: spacing.gutter },
  another: { alignSelf: 'flex-start' },
});
