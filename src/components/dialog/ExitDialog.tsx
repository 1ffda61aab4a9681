import { useTranslation } from 'react-i18next';
import { Dialog } from './Dialog';

interface ExitDialogProps {
  reportPress: (buttonName: string) => void;
  /** Called for either answer. */
  onClose: () => void;
  onExit: () => void;
}

/** Asks before a flow is left and its answers are lost. */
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
