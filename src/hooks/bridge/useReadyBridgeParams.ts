import type { Features, IAppContext } from '@wren/mobile-bridge';
import { createContext, useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { selectors } from '../../core/store/auth';
import { useBridgeParams } from './useBridgeParams';

/**
 * Keeps the parameters of a feature at hand for a screen that shows it as a part of itself. They are there only
 * while they belong to the person who is signed in: at sign-out they go at once. `hasFailed`: there are none
 * because they couldn't be built.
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
  return { params, hasFailed: !params && failedFor === userId };
};

/** The tabs' bridge parameters, built once and shared by all tabs. */
export const TabsParamsContext = createContext<ReturnType<typeof useReadyBridgeParams>>({
  params: undefined,
  hasFailed: false,
});
