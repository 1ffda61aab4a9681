import { useEffect, useRef } from 'react';
import { EmailVerificationDialog } from '#/components/partial/EmailVerificationDialog';
import type { useUserAccount } from '#/core/account/userAccount.host';
import { patientNameOf } from '#/core/account/verification.host';
import { useDialog } from '#/core/dialogs';

const UNVERIFIED = ['notVerified', 'pending'];

/** Offers to verify the e-mail address, once per mount, unless another dialog is up when the account has loaded. */
export const useEmailVerificationOffer = ({ data, loading }: ReturnType<typeof useUserAccount>) => {
  const { currentDialog, showDialog, removeDialog } = useDialog();
  const hasChecked = useRef(false);

  useEffect(() => {
    if (loading || hasChecked.current) return;
    hasChecked.current = true;
    const account = data?.viewer?.user?.account;
    if (currentDialog || !UNVERIFIED.includes(account?.emailVerificationStatus ?? '')) return;
    const id = showDialog({
      content: (
        <EmailVerificationDialog
          email={account?.email ?? ''}
          patientName={patientNameOf(account)}
          onCancel={() => removeDialog(id)}
        />
      ),
    });
  }, [data, loading, currentDialog, showDialog, removeDialog]);
};
