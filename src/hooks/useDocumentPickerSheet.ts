import { type PickedDocument, type PickedImages, pickers } from '@wren/device';
import { useTranslation } from 'react-i18next';
import { useActionSheet } from '#/components/ActionSheetProvider';

/**
 * `show` opens a sheet for adding a photo or a file. `onDocument` receives a promise of the selection, which
 * rejects if nothing was picked.
 */
export const useDocumentPickerSheet = (
  onCamera: (images: PickedImages) => void,
  onLibrary: (images: PickedImages) => void,
  onDocument: (document: Promise<PickedDocument>) => void,
) => {
  const { t } = useTranslation('hook-useDocumentPickerSheet');
  const showActionSheet = useActionSheet();

  const pick = [
    async () => onCamera(await pickers.camera()),
    async () => onLibrary(await pickers.library()),
    () => onDocument(pickers.document()),
  ];

  const show = () =>
    showActionSheet(
      {
        options: [t('takePhoto'), t('choosePhoto'), t('chooseFile'), t('cancel')],
        cancelButtonIndex: pick.length,
      },
      chosen => pick[chosen]?.(),
    );

  return { show };
};
