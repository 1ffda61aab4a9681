import { resumeSigningIn } from '@wren/device';
import { useRequest } from '@wren/mobile-ui';
import { useCallback } from 'react';
import { whenVisitWritten } from '#/core/telehealth/visit';

/** Reads from the telehealth vendor once pending changes are saved there. Also restarts a sign-in that has given up. */
export const useVendorRead = <Data>(read: () => Promise<Data>) => {
  const load = useCallback(async () => {
    resumeSigningIn();
    await whenVisitWritten();
    return read();
  }, [read]);
  return useRequest(load);
};
