import { resumeSigningIn } from '@wren/device';
import { useRequest } from '@wren/mobile-ui';
import { useCallback } from 'react';

export const pause = (milliseconds: number) => new Promise(resolve => setTimeout(resolve, milliseconds));

/** Reads from the telehealth vendor. Each attempt also resumes a sign-in that has given up. */
export const useVendorRead = <Data>(read: () => Promise<Data>) => {
  const load = useCallback(() => {
    resumeSigningIn();
    return read();
  }, [read]);
  return useRequest(load, { keepsLast: false });
};
