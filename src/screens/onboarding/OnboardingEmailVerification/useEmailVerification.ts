import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useTranslation } from 'react-i18next';
import { useUserAccount } from '#/core/account/userAccount.host';
import { useSendVerificationEmail } from '#/core/account/useSendVerificationEmail';
import { patientNameOf, useUpdateVerification } from '#/core/account/verification.host';
import { useRouteParams } from '#/core/routing';
import { errorToast, useToasts } from '#/core/toasts';

/**
 * Once the account has loaded, confirms the code from the link that opened the screen; without one, sends a
 * link.
 */
export const useEmailVerification = () => {
  const { t } = useTranslation('screen-Onboarding-OnboardingEmailVerification');
  const { t: tSms } = useTranslation('screen-Onboarding-OnboardingSMSVerification');
  const navigation = useNavigation();
  const params = useRouteParams<'OnboardingEmailVerification'>();
  const { showToast } = useToasts();
  const { data, error, refetch } = useUserAccount();
  const sendEmail = useSendVerificationEmail(t('toast.emailSent'));
  const [updateVerification, { loading: isConfirming }] = useUpdateVerification();
  const account = data?.viewer?.user?.account;
  const email = account?.email;

  const showError = () => showToast(errorToast(tSms('toast.error')));

  const confirm = async (code: string) => {
    const result = await updateVerification({ variables: { input: { type: 'email', code } } }).catch(
      () => undefined,
    );
    if (result?.data?.updateVerification?.verification?.status !== 'approved') return showError();
    navigation.navigate('OnboardingStatus');
    showToast({ content: t('toast.verified'), icon: 'check' });
  };

  const arrive = useEffectEvent((to: string, { code }: typeof params) =>
    code ? confirm(code) : sendEmail(to, patientNameOf(account)),
  );
  // Each opened link brings new `params`, so the same link can be tried again after a failure.
  useEffect(() => {
    if (email) void arrive(email, params);
  }, [email, params]);

  // Without the account no e-mail is sent, although the screen says that one was.
  const onAccountError = useEffectEvent(showError);
  useEffect(() => {
    if (error) onAccountError();
  }, [error]);

  const resend = async () => {
    if (email) await sendEmail(email, patientNameOf(account));
    else await refetch().catch(() => {});
  };

  return { isConfirming, resend };
};
