import { useMutation } from '@apollo/client/react';
import { sendOnce, UnclearError, useKeptInput, useWrite } from '@wren/mobile-ui';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Dialog } from '#/components/dialog';
import { userAccountQuery } from '#/core/account/userAccount.host';
import {
  SENDING_LIMIT_REACHED,
  UPDATE_MFA_PHONE_NUMBER,
  useSendVerification,
  useUpdateVerification,
} from '#/core/account/verification.host';
import { useScreenDialog } from '#/core/dialogs';
import { throwIfRefused } from '#/core/graphql/refusals';
import { errorToast, useToasts } from '#/core/toasts';

class InvalidCodeError extends Error {}

const STEP = 'phone number';

interface CheckOutcome {
  onInvalid: () => void;
  goOn: () => void;
}

/** Sends and checks the code. Every failure is shown to the patient. */
export const useSmsVerification = (name: string, wasUnverified: boolean) => {
  const { t } = useTranslation('screen-Onboarding-OnboardingSMSVerification');
  const { showToast } = useToasts();
  const { showDialog, hideDialog } = useScreenDialog();
  const { write, isWriting: isBusy, leave } = useWrite('phone number');
  const [sendVerification] = useSendVerification();
  const [updateVerification, { client }] = useUpdateVerification();
  const [updateMfaPhoneNumber] = useMutation(UPDATE_MFA_PHONE_NUMBER);
  const [step, setStep] = useState<'phone' | 'code'>('phone');
  const keptNumber = useKeptInput<string>(STEP);
  // An approved code can't be reused, so if saving the number fails, only the save is retried.
  const [approved, setApproved] = useState<{ sentTo: string; number: string }>();

  const showError = (_: unknown, hasLeft: boolean) =>
    showToast(errorToast(t(hasLeft ? 'toast.notVerified' : 'toast.error')));

  const showLimit = (hasLeft: boolean) => {
    if (hasLeft) return showToast(errorToast(t('maxLimitReached.subtitle')));
    showDialog({
      content: (
        <Dialog
          title={t('maxLimitReached.title')}
          subTitle={t('maxLimitReached.subtitle')}
          confirmLabel={t('maxLimitReached.cancel')}
          onConfirm={hideDialog}
        />
      ),
    });
  };

  const requestCode = (to: string) =>
    write(() => sendVerification({ variables: { type: 'sms', to, name } }), {
      input: { step: STEP, values: to },
      onDone: ({ data }, hasLeft) => {
        const payload = data?.sendVerification;
        if (payload && !payload.errors?.length) setApproved(undefined);
        else if (payload?.errors?.[0].code === SENDING_LIMIT_REACHED) showLimit(hasLeft);
        else showError(undefined, hasLeft);
      },
      onFailure: showError,
      // After a refusal too: a code that was sent earlier may still work.
      goOn: () => setStep('code'),
    });

  const isAccountApproved = async () => {
    const { data } = await client.query({ query: userAccountQuery, fetchPolicy: 'network-only' });
    return data?.viewer?.user?.account?.phoneVerificationStatus === 'approved';
  };

  const confirmCode = (code: string, sentTo: string) =>
    sendOnce(`code sent to ${sentTo}`, {
      send: async () => {
        const { data } = await updateVerification({ variables: { input: { type: 'sms', code } } });
        const verification = data?.updateVerification?.verification;
        if (verification?.status !== 'approved' || !verification.to) throw new InvalidCodeError();
        return verification.to;
      },
      find: async () => {
        // An account that was approved before, for another number, tells nothing about this one.
        if (!wasUnverified) throw new Error('The account was approved before');
        return (await isAccountApproved()) ? sentTo : undefined;
      },
    });

  const checkCode = (sentTo: string, code: string, { onInvalid, goOn }: CheckOutcome) => {
    const input = { step: STEP, values: sentTo };
    const saveNumber = async (mfaPhoneNumber: string) => {
      const { data } = await updateMfaPhoneNumber({ variables: { input: { mfaPhoneNumber } } });
      throwIfRefused(data?.updateMFAPhoneNumber);
    };
    const finish = (number: string) => write(() => saveNumber(number), { input, onFailure: showError, goOn });

    if (approved?.sentTo === sentTo) return finish(approved.number);
    return write(() => confirmCode(code, sentTo), {
      input,
      onDone: (number, hasLeft) => {
        setApproved({ sentTo, number });
        // The number isn't stored for them.
        if (hasLeft) showError(undefined, hasLeft);
      },
      onFailure: (error, hasLeft) => {
        const refusal = error instanceof UnclearError ? error.cause : error;
        if (refusal instanceof InvalidCodeError && !hasLeft) onInvalid();
        else showError(error, hasLeft);
      },
      goOn: finish,
    });
  };

  const returnToPhone = () =>
    leave(() => {
      setApproved(undefined);
      setStep('phone');
    });

  return { step, keptNumber, isBusy, requestCode, checkCode, returnToPhone };
};

export type SmsVerification = ReturnType<typeof useSmsVerification>;
