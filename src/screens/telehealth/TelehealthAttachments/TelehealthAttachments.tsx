import type { AmwellAttachment } from '@wren/device';
import { useTranslation } from 'react-i18next';
import { PixelRatio, StyleSheet, View } from 'react-native';
import { Button, ClearButton, Icon, RootView, Text, TextInput } from '#/components/base';
import { BottomButtons } from '#/components/partial/BottomButtons';
import { spacing } from '#/components/theme';
import { AnalyticEventName } from '#/core/analytics/productEvents';
import { errorToast, useToasts } from '#/core/toasts';
import { StepTitle } from '#/screens/telehealth/steps/StepParts';
import { useNextStep } from '#/screens/telehealth/steps/useNextStep';
import { useViewEvent } from '#/screens/telehealth/steps/useViewEvent';
import { getFormattedFilename, refusalOf } from './attachmentRules';
import { useAttachmentPicker } from './useAttachmentPicker';
import { useAttachments } from './useAttachments';

const ALLOWED_FILES =
  'Allowed\u00a0files\u00a0are .pdf, .doc, .jpg, .gif, .png, .bmp, .flv, .mpg, .mp4, and must be no larger than 20 MB.';

export const TelehealthAttachments = () => {
  const { t } = useTranslation('screen-Telehealth-PreVisit-TelehealthAttachments');
  const { showToast } = useToasts();
  const {
    kept,
    goOn,
    saveAndGoOn,
    isWriting: isUploading,
  } = useNextStep<AmwellAttachment[]>('TelehealthDemographicOverview', t('toast.errorUploadingAttachment'));
  const { attachments, setAttachments, failed, uploadAll } = useAttachments(kept);
  useViewEvent(AnalyticEventName.AmwellViewShareDocuments);

  const addAttachment = (picked: AmwellAttachment) => {
    const refusal = refusalOf(picked, attachments);
    if (refusal) showToast(errorToast(t(refusal)));
    else setAttachments([...attachments, picked]);
  };
  const openPicker = useAttachmentPicker(addAttachment);

  const handleRemoveAttachment = (removed: AmwellAttachment) =>
    setAttachments(attachments.filter(other => other !== removed));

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
            onPress: () => saveAndGoOn(uploadAll, { input: attachments }),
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
