import type { Features, IAppContext } from '@wren/mobile-bridge';
import { useEffect, useState } from 'react';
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
    buildParams(feature).then(
      params => isCurrent && setBuilt(params),
      () => isCurrent && setFailedFor(userId),
    );
    return () => {
      isCurrent = false;
    };
  }, [buildParams, feature, userId]);

  const params = built?.authObject.lastAuthUser === userId ? built : undefined;
  return { params, hasFailed: !params && failedFor === userId };
};
