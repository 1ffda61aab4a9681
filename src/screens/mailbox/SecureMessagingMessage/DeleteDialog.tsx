import { useTranslation } from 'react-i18next';
import { Dialog } from '#/components/dialog/Dialog';
import { usePending } from '#/components/partial/usePending';

interface DeleteDialogProps {
  onConfirm: () => Promise<void>;
  onCancel: () => void;
}

export const DeleteDialog = ({ onConfirm, onCancel }: DeleteDialogProps) => {
  const { t } = useTranslation('screen-SecureMessagingMessage');
  const { isPending, track } = usePending();

  return (
    <Dialog
      title={t('deleteDialog.title')}
      confirmLabel={t('deleteDialog.confirmButton')}
      onConfirm={() => track(onConfirm())}
      cancelLabel={t('deleteDialog.cancelButton')}
      onCancel={onCancel}
      isBusy={isPending}
    />
  );
};
