import { useMutation } from '@apollo/client/react';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Dialog } from '#/components/dialog';
import {
  SENDING_LIMIT_REACHED,
  UPDATE_MFA_PHONE_NUMBER,
  useSendVerification,
  useUpdateVerification,
} from '#/core/account/verification.host';
import { useDialog } from '#/core/dialogs';
import { throwIfRefused } from '#/core/graphql/refusals';
import { errorToast, useToasts } from '#/core/toasts';

/** Sends and checks the code. Every failure is shown to the patient, so its functions never reject. */
export const useSmsVerification = (name: string) => {
  const { t } = useTranslation('screen-Onboarding-OnboardingSMSVerification');
  const { showToast } = useToasts();
  const { showDialog, hideCurrentDialog } = useDialog();
  const [sendVerification, { loading: isSending }] = useSendVerification();
  const [updateVerification] = useUpdateVerification();
  const [updateMfaPhoneNumber] = useMutation(UPDATE_MFA_PHONE_NUMBER);
  const [step, setStep] = useState<'phone' | 'code'>('phone');
  // An approved code can't be reused, so if saving the number fails, only the save is retried.
  const [approvedNumber, setApprovedNumber] = useState<string>();

  const showError = () => showToast(errorToast(t('toast.error')));

  const showLimit = () =>
    showDialog({
      content: (
        <Dialog
          title={t('maxLimitReached.title')}
          subTitle={t('maxLimitReached.subtitle')}
          confirmLabel={t('maxLimitReached.cancel')}
          onConfirm={hideCurrentDialog}
        />
      ),
    });

  const requestCode = async (to: string) => {
    try {
      const { data } = await sendVerification({ variables: { type: 'sms', to, name } });
      const payload = data?.sendVerification;
      if (payload && !payload.errors?.length) setApprovedNumber(undefined);
      else if (payload?.errors?.[0].code === SENDING_LIMIT_REACHED) showLimit();
      else showError();
      // After a refusal too: a code that was sent earlier may still work.
      setStep('code');
    } catch {
      showError();
    }
  };

  const numberApprovedBy = async (code: string) => {
    const { data } = await updateVerification({ variables: { input: { type: 'sms', code } } });
    const verification = data?.updateVerification?.verification;
    return verification?.status === 'approved' ? verification.to : undefined;
  };

  const checkCode = async (code: string) => {
    try {
      const mfaPhoneNumber = approvedNumber ?? (await numberApprovedBy(code));
      if (!mfaPhoneNumber) return 'invalid';
      setApprovedNumber(mfaPhoneNumber);
      const { data } = await updateMfaPhoneNumber({ variables: { input: { mfaPhoneNumber } } });
      throwIfRefused(data?.updateMFAPhoneNumber);
      return 'verified';
    } catch {
      showError();
      return 'failed';
    }
  };

  const returnToPhone = () => {
    setApprovedNumber(undefined);
    setStep('phone');
  };

  return { step, isSending, requestCode, checkCode, returnToPhone };
};

export type SmsVerification = ReturnType<typeof useSmsVerification>;
