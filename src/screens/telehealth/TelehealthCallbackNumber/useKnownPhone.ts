import { AmwellModule } from '@wren/device';
import { useRequest } from '@wren/mobile-ui';
import { useCallback } from 'react';
import { useQueryPhoneNumber } from './phoneNumber.host';

export const withoutSeparators = (phone: string) => phone.replace(/[()\s-]/g, '');

const withoutCountryCode = (phone: string) => (/^\+.{11}$/.test(phone) ? phone.slice(2) : phone);

/** The number to prefill: the account's, which is then also sent to the vendor, or else the vendor's. */
export const useKnownPhone = () => {
  const accountPhone = useQueryPhoneNumber().data?.viewer?.user?.account?.phoneNumber;

  const load = useCallback(
    async (signal: AbortSignal) => {
      const vendorPhone = withoutSeparators((await AmwellModule.getConsumer()).formattedPhone ?? '');
      const phone = accountPhone ? withoutCountryCode(accountPhone) : vendorPhone;
      if (phone !== vendorPhone && !signal.aborted)
        await AmwellModule.updateConsumerPhoneNumber(phone).catch(() => {});
      return phone;
    },
    [accountPhone],
  );
  const { data, error } = useRequest(load);

  // Once the form shows it stays, also when the account's number arrives later.
  return { knownPhone: data ?? '', isLoading: data === undefined && !error };
};
