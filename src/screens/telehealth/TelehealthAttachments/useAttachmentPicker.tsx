import {
  type AmwellAttachment,
  crashLog,
  errorCodeOf,
  links,
  PICKER_CANCELLED,
  type PickedDocument,
  type PickedImages,
  permissions,
} from '@wren/device';
import { useTranslation } from 'react-i18next';
import { Dialog } from '#/components/dialog/Dialog';
import { useScreenDialog } from '#/core/dialogs';
import { formatUri } from '#/core/telehealth/formatUri';
import { errorToast, useToasts } from '#/core/toasts';
import { useDocumentPickerSheet } from '#/hooks/useDocumentPickerSheet';

/** Returns a function that opens the camera, photo library and files sheet. It shows its own errors. */
export const useAttachmentPicker = (onPicked: (attachment: AmwellAttachment) => void) => {
  const { t } = useTranslation('screen-Telehealth-PreVisit-TelehealthAttachments');
  const { showDialog, hideDialog } = useScreenDialog();
  const { showToast } = useToasts();
  const showError = (content: string) => showToast(errorToast(content));

  const openSettings = () => {
    crashLog.log('TelehealthAttachments_showPermissionDeniedDialog() - Opening native settings');
    hideDialog();
    links.openSettings().catch(crashLog.recordError);
  };

  const showPermissionDeniedDialog = () =>
    showDialog({
      content: (
        <Dialog
          title={t('dialog.title')}
          subTitle={t('dialog.subtitle')}
          confirmLabel={t('dialog.buttonPositive')}
          onConfirm={openSettings}
          cancelLabel={t('dialog.buttonNegative')}
          onCancel={hideDialog}
        />
      ),
    });

  const handleCameraDenied = async () => {
    crashLog.log('TelehealthAttachments_handleCameraOrPhotoLibraryResponse() - Camera permission denied');
    const status = await permissions.requestCamera().catch(() => undefined);
    if (status && status !== 'granted') showPermissionDeniedDialog();
  };

  const handleCameraOrPhotoLibraryResponse = ({ didCancel, errorCode, assets }: PickedImages) => {
    if (didCancel) return;
    if (errorCode === 'camera_unavailable') return showError(t('toast.cameraUnavailable'));
    if (errorCode) return handleCameraDenied();
    if (!assets?.length) return showError(t('toast.error'));
    const [{ uri, type, fileName, fileSize }] = assets;
    onPicked({ uri: formatUri(uri), type, fileName, size: fileSize });
  };

  const handleDocumentPickerShown = (picking: Promise<PickedDocument>) =>
    picking.then(
      ({ uri, type, name, size }) =>
        onPicked({ uri: formatUri(uri), type: type || '', fileName: name || 'unknown', size: size || 0 }),
      error => errorCodeOf(error) !== PICKER_CANCELLED && showError(t('toast.error')),
    );

  return useDocumentPickerSheet(
    handleCameraOrPhotoLibraryResponse,
    handleCameraOrPhotoLibraryResponse,
    handleDocumentPickerShown,
  ).show;
};
