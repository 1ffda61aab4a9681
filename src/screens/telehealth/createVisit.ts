import { AmwellModule } from '@wren/device';
import { store } from '#/core/store';
import { selectors } from '#/core/store/address';
import { PlaceError } from '#/core/telehealth/PlaceError';
import { takeSearch } from '#/core/telehealth/visit';
import { forgetGuests } from './TelehealthInviteGuests/inviteGuests';

/** Prepares a new visit: with the provider whom the patient chose, or with the first available one. */
export const createVisit = async (operation: 'createVisitContext' | 'createVisitContextFFA') => {
  // A provider who is found later would join the patient in the steps of the new visit.
  takeSearch();
  // The vendor hasn't heard of a place that was chosen before this patient signed in. It would look for a provider in
  // another state.
  const state = selectors.addressStateSelector(store.getState());
  if (state)
    await AmwellModule.updateConsumerLocation(state).catch(cause => {
      throw new PlaceError(undefined, { cause });
    });
  await AmwellModule[operation]();
  forgetGuests();
};
