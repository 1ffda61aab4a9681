import { useEffect, useRef } from 'react';
import { useAmwellAuth } from '#/core/telehealth/useAmwellAuth';
import { offerOpenVisit, takeMissedWaitingRoom } from '#/core/telehealth/visit';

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
    void offerOpenVisit(() => isCurrent).then(() => {
      if (isCurrent) hasAsked.current = true;
    });
    return () => {
      isCurrent = false;
    };
  }, [isAuthenticated, isAppOpen]);
};
