import { AmwellModule } from '@wren/device';
import { useEffect, useState } from 'react';
import { useQueryPhoneNumber } from './phoneNumber.host';

export const withoutSeparators = (phone: string) => phone.replace(/[()\s-]/g, '');

const withoutCountryCode = (phone: string) => (/^\+.{11}$/.test(phone) ? phone.slice(2) : phone);

/** The number to prefill: the account's, which is then also sent to the vendor, or else the vendor's. */
export const useKnownPhone = () => {
  const accountPhone = useQueryPhoneNumber().data?.viewer?.user?.account?.phoneNumber;
  const [knownPhone, setKnownPhone] = useState('');
  const [loading, setLoading] = useState(true);

  useEffect(() => {
    let isLatest = true;
    const prefill = async () => {
      const vendorPhone = withoutSeparators((await AmwellModule.getConsumer()).formattedPhone ?? '');
      if (!isLatest) return;
      const phone = accountPhone ? withoutCountryCode(accountPhone) : vendorPhone;
      setKnownPhone(phone);
      if (phone !== vendorPhone) await AmwellModule.updateConsumerPhoneNumber(phone);
    };
    prefill()
      // The patient can type the number.
      .catch(() => {})
      .finally(() => setLoading(false));
    return () => {
      isLatest = false;
    };
  }, [accountPhone]);

  return { knownPhone, loading };
};
