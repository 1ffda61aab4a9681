import { keyValueStore } from '@wren/device';
import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { isAndroid } from '#/core/platform';
import { allowAllPreferences } from '#/core/push/preferences';
import { selectors as authSelectors } from '#/core/store/auth';
import { selectors } from '#/core/store/navigation';
import { selectors as pushSelectors } from '#/core/store/pushNotification';

const DONE = 'permissionAskedBelowAndroid13';

const switchOn = async () => {
  if ((await keyValueStore.get(DONE)) === 'true') return;
  await allowAllPreferences();
  await keyValueStore.set(DONE, 'true');
};

/**
 * Older Android versions grant notifications without a prompt, so nothing else turns the patient's
 * preferences on. This does it once per install, and retries on the next screen after a failure.
 */
export const useSwitchOnPreferences = () => {
  const isSignedIn = useSelector(authSelectors.isAuthenticatedSelector);
  const permission = useSelector(pushSelectors.permissionSelector);
  const screen = useSelector(selectors.currentRouteNameSelector);
  const isAllowed = isAndroid && isSignedIn && permission === 'granted';

  useEffect(() => {
    if (isAllowed && screen && !screen.includes('Onboarding')) switchOn().catch(() => {});
  }, [isAllowed, screen]);
};
