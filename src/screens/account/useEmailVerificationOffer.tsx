/*
 * Opens the verification dialog for an account whose e-mail is unverified or pending, from a hook
 * that waits for the account to load and the screen to be focused.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { EmailVerificationDialog } from '#/components/partial/EmailVerificationDialog';
import type { useUserAccount } from '#/core/account/userAccount.host';
import { patientNameOf } from '#/core/account/verification.host';
import { useDialog, useScreenDialog } from '#/core/dialogs';

const UNVERIFIED = ['notVerified', 'pending'];

/** Offers to verify the e-mail address, once per mount, unless another dialog is up when the account has loaded. */
export const useEmailVerificationOffer = ({ data, loading }: ReturnType<typeof useUserAccount>) => {
  const isFocused = useIsFocused();
  const { currentDialog } = useDialog();
  const { showDialog, hideDialog } = useScreenDialog();
  const hasChecked = useRef(false);

  // An effect event sees the latest account and dialog without making them dependencies, so
  // closing another dialog doesn't trigger the offer.
  const offer = useEffectEvent(() => {
    const account = data?.viewer?.user?.account;
    if (currentDialog || !UNVERIFIED.includes(account?.emailVerificationStatus ?? '')) return;
    showDialog({
      content: (
        <EmailVerificationDialog
          email={account?.email ?? ''}
          patientName={patientNameOf(account)}
          onCancel={hideDialog}
        />
      ),
    });
  });
  useEffect(() => {
    if (loading || !isFocused || hasChecked.current) return;
    // Set before the offer, so the one check is spent even if it shows nothing.
    hasChecked.current = true;
    offer();
  }, [loading, isFocused]);
};
