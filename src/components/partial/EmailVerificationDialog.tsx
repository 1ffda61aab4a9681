import { useTranslation } from 'react-i18next';
import { Button } from '#/components/base/Button';
import { Dialog } from '#/components/dialog';
import { dialog } from '#/components/theme';
import { openInbox } from '#/core/account/openInbox';
import { useSendVerificationEmail } from '#/core/account/useSendVerificationEmail';

interface EmailVerificationDialogProps {
  email?: string | null;
  patientName?: string;
  onCancel: () => void;
}

/** Reminds the patient of the verification e-mail. It only resends on a button press. */
export const EmailVerificationDialog = ({ email, patientName, onCancel }: EmailVerificationDialogProps) => {
  const { t } = useTranslation('partial-EmailVerificationDialog');
  const { sendEmail, isSending } = useSendVerificationEmail(t('toast.emailSent'));

  return (
    <Dialog
      title={t('title')}
      subTitle={t('subText')}
      confirmLabel={t('verify')}
      onConfirm={() => openInbox(t)}
      extraButton={
        <Button
          variant="secondary"
          isLoading={isSending}
          onPress={() => sendEmail(email ?? '', patientName ?? '')}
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
