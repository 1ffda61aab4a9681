import { errorCodeOf, PICKER_CANCELLED, type PickedDocument, type PickedImages } from '@wren/device';
import { useTranslation } from 'react-i18next';
import { isIos } from '#/core/platform';
import { useAmwellMessaging } from '#/core/telehealth/amwellMessaging';
import { formatUri } from '#/core/telehealth/formatUri';
import { useDocumentPickerSheet } from '#/hooks/useDocumentPickerSheet';
import { useErrorToast } from '#/screens/mailbox/useErrorToast';

/**
 * On iOS the URI has to be decoded, but only once, since a file name may contain a "%". `formatUri` already decodes
 * those that start with "file:///private".
 */
const addressOf = (uri = '') =>
  isIos && !uri.includes('file:///private') ? decodeURI(formatUri(uri)) : formatUri(uri);

/** Returns a function that opens the attachment picker for the draft. */
export const useAttachmentSheet = () => {
  const { t } = useTranslation('screen-SecureMessagingComposer-Editor');
  const { setAttachment } = useAmwellMessaging();
  const { showError } = useErrorToast();

  const handleCameraOrPhotoLibraryResponse = ({ errorCode, errorMessage, assets }: PickedImages) => {
    const [photo] = assets ?? [];
    if (errorCode) showError(new Error(errorMessage));
    else if (photo) setAttachment({ name: photo.fileName, uri: addressOf(photo.uri), mimeType: photo.type });
  };

  const handleDocumentPickerShown = async (pick: Promise<PickedDocument>) => {
    try {
      const { name, uri, type } = await pick;
      if (!name) throw new Error(t('invalidAttachmentName'));
      setAttachment({ name, uri: addressOf(uri), mimeType: type });
    } catch (error) {
      if (errorCodeOf(error) !== PICKER_CANCELLED) showError(error);
    }
  };

  return useDocumentPickerSheet(
    handleCameraOrPhotoLibraryResponse,
    handleCameraOrPhotoLibraryResponse,
    handleDocumentPickerShown,
  ).show;
};
