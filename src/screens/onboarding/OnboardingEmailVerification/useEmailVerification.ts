import { useNavigation } from '@react-navigation/native';
import { useWrite } from '@wren/mobile-ui';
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
  const navigation = useNavigation();
  const params = useRouteParams<'OnboardingEmailVerification'>();
  const { showToast } = useToasts();
  const { data, loading, refetch } = useUserAccount();
  const { sendEmail, isSending } = useSendVerificationEmail(t('toast.emailSent'));
  const { write, isWriting: isConfirming } = useWrite();
  const [updateVerification] = useUpdateVerification();
  const account = data?.viewer?.user?.account;
  const email = account?.email;

  /** Resolves with false if the address was verified before: a code works once, but its link may be opened again. */
  const verify = async (code: string) => {
    const result = await updateVerification({ variables: { input: { type: 'email', code } } }).catch(
      () => undefined,
    );
    if (result?.data?.updateVerification?.verification?.status === 'approved') return true;
    const { data: latest } = await refetch();
    if (latest?.viewer?.user?.account?.emailVerificationStatus === 'approved') return false;
    throw new Error('The e-mail address isn’t verified');
  };

  const confirm = (code: string) =>
    write(() => verify(code), {
      onDone: isNew => isNew && showToast({ content: t('toast.verified'), icon: 'check' }),
      onFailure: () => showToast(errorToast(t('toast.notVerified'))),
      goOn: () => navigation.navigate('OnboardingStatus'),
    });

  const arrive = useEffectEvent((to: string, { code }: typeof params) =>
    code ? confirm(code) : sendEmail(to, patientNameOf(account)),
  );
  // Each opened link brings new `params`, so the same link can be tried again after a failure.
  useEffect(() => {
    if (email) void arrive(email, params);
  }, [email, params]);

  // Without an address no code is confirmed, and no e-mail is sent, although the screen says that one was.
  const isAddressMissing = !loading && !email;
  const onAddressMissing = useEffectEvent(() =>
    showToast(errorToast(t(params.code ? 'toast.notVerified' : 'toast.notSent'))),
  );
  useEffect(() => {
    if (isAddressMissing) onAddressMissing();
  }, [isAddressMissing]);

  const resend = async () => {
    if (email) await sendEmail(email, patientNameOf(account));
    else await refetch().catch(() => {});
  };

  return { isConfirming, isSending, resend };
};
