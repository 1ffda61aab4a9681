import { useTranslation } from 'react-i18next';
import { Button } from '#/components/base';
import { Dialog } from '#/components/dialog';
import { dialog } from '#/components/theme';
import { openInbox } from '#/core/account/openInbox';
import { useSendVerificationEmail } from '#/core/account/useSendVerificationEmail';
import { usePending } from './usePending';

interface EmailVerificationDialogProps {
  email?: string | null;
  patientName?: string;
  onCancel: () => void;
}

/** Reminds the patient of the verification e-mail. It only resends on a button press. */
export const EmailVerificationDialog = ({ email, patientName, onCancel }: EmailVerificationDialogProps) => {
  const { t } = useTranslation('partial-EmailVerificationDialog');
  const sendEmail = useSendVerificationEmail(t('toast.emailSent'));
  const { isPending, track } = usePending();

  return (
    <Dialog
      title={t('title')}
      subTitle={t('subText')}
      confirmLabel={t('verify')}
      onConfirm={() => openInbox(t)}
      extraButton={
        <Button
          variant="secondary"
          isLoading={isPending}
          onPress={() => track(sendEmail(email ?? '', patientName ?? ''))}
          style={dialog.buttonBottom}
        >
          {t('resend')}
        </Button>
      }
      cancelLabel={t('cancel')}
      onCancel={onCancel}
    />
  );
};
