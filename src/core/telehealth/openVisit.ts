import { AmwellModule, errorCodeOf, pause } from '@wren/device';
import { jump } from '#/core/routing/jump';
import { store } from '#/core/store';
import { selectors } from '#/core/store/telehealth';
import { countBegunVisits } from './visitEnd';

const FIRST_PAUSE = 2500;
const LONGEST_PAUSE = 60_000;

/** Tells after a lost answer what has become of the visit. */
export const lookForOpenVisit = () =>
  AmwellModule.findActiveVisit().then(
    () => 'open',
    error => (errorCodeOf(error) === 'NO_ACTIVE_VISIT' ? 'none' : 'unknown'),
  );

/**
 * Offers to rejoin a video visit that is still open. Asks until the vendor answers: a patient whose visit isn't found
 * would miss the provider, and still pay. Gives up once another visit begins or the patient signs out.
 */
export const offerOpenVisit = async (isWanted = () => true) => {
  const begunBefore = countBegunVisits();
  const isAwaited = () => isWanted() && countBegunVisits() === begunBefore;
  for (let wait = FIRST_PAUSE; isAwaited(); wait = Math.min(2 * wait, LONGEST_PAUSE)) {
    try {
      const activeVisit = await AmwellModule.findActiveVisit();
      if (!isAwaited()) return;
      // A provider who is found would join the patient over the offer.
      if (!selectors.isFFASearchingSelector(store.getState()))
        return jump('TelehealthRejoinActiveVisit', { activeVisit });
    } catch (error) {
      if (errorCodeOf(error) === 'NO_ACTIVE_VISIT') return;
    }
    await pause(wait);
  }
};
