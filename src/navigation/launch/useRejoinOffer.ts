import { AmwellModule, errorCodeOf, pause } from '@wren/device';
import { useEffect, useRef } from 'react';
import { jump } from '#/core/routing';
import { useAmwellAuth } from '#/core/telehealth/useAmwellAuth';
import { takeMissedWaitingRoom } from '#/core/telehealth/waitingRoom';

const ATTEMPTS = 3;
const RETRY_PAUSE = 2500;

/** Undefined if no visit is open. A patient whose visit isn't found would miss the provider, and still pay. */
const findActiveVisit = async (isAwaited: () => boolean) => {
  for (let attempt = 1; attempt <= ATTEMPTS && isAwaited(); attempt += 1) {
    try {
      return await AmwellModule.findActiveVisit();
    } catch (error) {
      if (errorCodeOf(error) === 'NO_ACTIVE_VISIT') return;
      await pause(RETRY_PAUSE);
    }
  }
};

/**
 * Offers to rejoin a video visit that is still open. It checks once per sign-in, and after an unlock only if a
 * waiting room was missed: else the patient may be in that very visit.
 */
export const useRejoinOffer = (isAppOpen: boolean) => {
  const { isAuthenticated } = useAmwellAuth();
  const hasAsked = useRef(false);

  useEffect(() => {
    if (!isAuthenticated) hasAsked.current = false;
    if (!isAuthenticated || !isAppOpen) return;
    if (takeMissedWaitingRoom()) hasAsked.current = false;
    if (hasAsked.current) return;
    let isCurrent = true;
    findActiveVisit(() => isCurrent).then(activeVisit => {
      if (!isCurrent) return;
      hasAsked.current = true;
      if (activeVisit) jump('TelehealthRejoinActiveVisit', { activeVisit });
    });
    return () => {
      isCurrent = false;
    };
  }, [isAuthenticated, isAppOpen]);
};
