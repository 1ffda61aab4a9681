/*
 * Wraps the sending mutation in `useWrite` and turns its result into one toast. A request can
 * complete and still carry errors in its payload, so `onDone` has to tell success from refusal,
 * while `onFailure` covers a failed write.
 */
import { useWrite } from '@wren/mobile-ui/src/useWrite/useWrite';
import { useTranslation } from 'react-i18next';
import { errorToast, useToasts } from '#/core/toasts';
import { SENDING_LIMIT_REACHED, useSendVerification } from './verification.host';

/** Sends the verification e-mail and shows the outcome in a toast. */
export const useSendVerificationEmail = (sentText: string) => {
  const { t } = useTranslation('screen-Onboarding-OnboardingEmailVerification');
  const { t: tSms } = useTranslation('screen-Onboarding-OnboardingSMSVerification');
  const { showToast } = useToasts();
  const { write, isWriting: isSending } = useWrite();
  const [sendVerification] = useSendVerification();

  const sendEmail = (to: string, name: string) =>
    write(() => sendVerification({ variables: { type: 'email', to, name } }), {
      onDone: ({ data }) => {
        const payload = data?.sendVerification;
        // Only the first error is examined: code 422 there gives the limit text, borrowed from the
        // SMS screen's translations.
        const isLimited = payload?.errors?.[0]?.code === SENDING_LIMIT_REACHED;
        // Success needs a payload and no errors in it; a missing payload counts as not sent.
        if (payload && !payload.errors?.length) showToast({ content: sentText, icon: 'check' });
        else showToast(errorToast(isLimited ? tSms('maxLimitReached.subtitle') : t('toast.notSent')));
      },
      onFailure: () => showToast(errorToast(t('toast.notSent'))),
    });

  return { sendEmail, isSending };
};
