import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import { selectors } from '../../core/store/auth';
import { buildBridgeParams } from './buildBridgeParams';

/** `buildParams` is replaced with every sign-in, sign-out and renewal: whoever holds parameters builds them anew. */
export const useBridgeParams = () => {
  const expiresAt = useSelector(selectors.expiresAtSelector);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new function tells that the tokens are new
  return useMemo(
    () => ({
      buildParams: (...feature: Parameters<typeof buildBridgeParams>) => buildBridgeParams(...feature),
    }),
    [expiresAt],
  );
};
