import { useOnReturn } from '@wren/mobile-ui';
import { useEffect, useEffectEvent } from 'react';
import { useVisitsNavigation } from '../useVisitsNavigation';

/**
 * A visit's links expire, so each is refetched on returning to the foreground, and a missing one also on
 * screen focus.
 */
export const useRenewLink = (request: () => unknown, isMissing: boolean) => {
  const navigation = useVisitsNavigation();
  const renew = useEffectEvent(request);

  useOnReturn(request);
  useEffect(
    () => (isMissing ? navigation.addListener('focus', () => renew()) : undefined),
    [isMissing, navigation],
  );
};
