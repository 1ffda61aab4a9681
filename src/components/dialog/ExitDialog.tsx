import { useTranslation } from 'react-i18next';
import { Dialog } from './Dialog';

interface ExitDialogProps {
  reportPress: (buttonName: string) => void;
  /** Called for both buttons. */
  onClose: () => void;
  onExit: () => void;
}

/** Confirms leaving a flow, which discards its answers. */
export const ExitDialog = ({ reportPress, onClose, onExit }: ExitDialogProps) => {
  const { t } = useTranslation('partial-Dialog');

  const exit = () => {
    reportPress('Yes, exit flow');
    onClose();
    onExit();
  };

  const stay = () => {
    reportPress("No, I'll stay");
    onClose();
  };

  return (
    <Dialog
      title={t('title')}
      subTitle={t('subtitle')}
      confirmLabel={t('confirmLabel')}
      onConfirm={exit}
      cancelLabel={t('cancelLabel')}
      onCancel={stay}
    />
  );
};
