import { randomUUID } from 'node:crypto';
import type { World } from '../world';
import type { Account, Visit } from './account';
import type { AmwellEvent, SimulatorEvent } from './contract';
import { visitEvent } from './events';
import { nameOf, providerWithId } from './operations/providers';

export const newVisit = (providerId?: string): Visit => ({
  providerId,
  isFirstAvailable: !providerId,
  attachments: [],
  guests: [],
});

/** Ends the open visit, if there is one, and returns the event for the app. */
export const endVisit = (world: World, account: Account, event: AmwellEvent): SimulatorEvent => {
  const visit = account.openVisit;
  if (visit) {
    const isFinished = event.visitSuccessful === 'TRUE' || event.eventName === 'readyForSummary';
    account.openVisit = undefined;
    account.endedVisits.unshift({
      ...visit,
      outcome: isFinished ? 'finished' : event.endReason || event.eventName,
    });
    const contact = {
      hash: `contact-${visit.providerId}`,
      name: nameOf(providerWithId(world, visit.providerId)),
    };
    if (isFinished && !account.contacts.some(({ hash }) => hash === contact.hash))
      account.contacts.push(contact);
  }
  return { ...visitEvent(event), closesPage: true };
};

/** A patient has one visit at a time: an earlier one that was left open is cancelled. */
export const openVisit = (world: World, account: Account, visit: Visit, hasProviderJoined = false) => {
  endVisit(world, account, { eventName: 'canceled' });
  account.visitContext = undefined;
  account.openVisit = { ...visit, id: randomUUID(), hasProviderJoined };
};
