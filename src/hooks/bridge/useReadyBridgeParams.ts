import type { Features, IAppContext } from '@wren/mobile-bridge';
import { createContext, useEffect, useMemo, useState } from 'react';
import { useSelector } from 'react-redux';
import { selectors } from '#/core/store/auth';
import { useBridgeParams } from './useBridgeParams';

/**
 * Builds the params for a screen that embeds a package feature. They are cleared as soon as their patient
 * signs out. `hasFailed` means that building them failed.
 */
export const useReadyBridgeParams = (feature: Features) => {
  const { buildParams } = useBridgeParams();
  const userId = useSelector(selectors.userIdSelector);
  const [built, setBuilt] = useState<IAppContext>();
  const [failedFor, setFailedFor] = useState<string>();

  useEffect(() => {
    let isCurrent = true;
    const build = async () => {
      const params = await buildParams(feature).catch(() => undefined);
      if (!isCurrent) return;
      if (params) setBuilt(params);
      if (params?.authObject.lastAuthUser !== userId) setFailedFor(userId);
    };
    void build();
    return () => {
      isCurrent = false;
    };
  }, [buildParams, feature, userId]);

  const params = built?.authObject.lastAuthUser === userId ? built : undefined;
  const hasFailed = !params && failedFor === userId;
  return useMemo(() => ({ params, hasFailed }), [params, hasFailed]);
};

/** The tabs' bridge parameters, built once and shared by all tabs. */
export const TabsParamsContext = createContext<ReturnType<typeof useReadyBridgeParams>>({
  params: undefined,
  hasFailed: false,
});
