import { useTranslation } from 'react-i18next';
import { errorToast, useToasts } from '#/core/toasts';
import { SENDING_LIMIT_REACHED, useSendVerification } from './verification.host';

/** Sends the verification e-mail and shows the outcome in a toast. The returned function never rejects. */
export const useSendVerificationEmail = (sentText: string) => {
  const { t } = useTranslation('screen-Onboarding-OnboardingSMSVerification');
  const { showToast } = useToasts();
  const [sendVerification] = useSendVerification();

  return async (to: string, name: string) => {
    const result = await sendVerification({ variables: { type: 'email', to, name } }).catch(() => undefined);
    const payload = result?.data?.sendVerification;
    if (payload && !payload.errors?.length) {
      showToast({ content: sentText, icon: 'check' });
      return;
    }
    const isLimited = payload?.errors?.[0].code === SENDING_LIMIT_REACHED;
    const content = t(isLimited ? 'maxLimitReached.subtitle' : 'toast.error');
    showToast(errorToast(content));
  };
};
