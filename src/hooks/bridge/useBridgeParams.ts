import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import { selectors } from '#/core/store/auth';
import { buildBridgeParams } from './buildBridgeParams';

/**
 * `buildParams` changes on every sign-in, sign-out and token refresh, so that callers rebuild their params.
 */
export const useBridgeParams = () => {
  const expiresAt = useSelector(selectors.expiresAtSelector);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new function signals new tokens
  return useMemo(
    () => ({
      buildParams: (...feature: Parameters<typeof buildBridgeParams>) => buildBridgeParams(...feature),
    }),
    [expiresAt],
  );
};
