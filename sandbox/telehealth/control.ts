import { randomUUID } from 'node:crypto';
import type { Control } from '../capability';
import { knownPatient } from '../patients/data';
import type { World } from '../world';
import { type Account, accountOf, practiceOf, type Visit } from './account';
import type { AmwellEvent, AmwellEventName } from './contract';
import { raise, visitEvent } from './events';
import { endVisit, newVisit, openVisit } from './openVisit';
import type { Received } from './samples/messages';
import { selfPay } from './samples/payment';
import { lapse } from './signIn';

const ENDING_EVENTS: AmwellEventName[] = [
  'canceled',
  'waitingRoomEnded',
  'readyForSummary',
  'timedOut',
  'providerGone',
  'failed',
  'visitDidComplete',
  'paymentMethodDeclined',
];

const held = (world: World, email: string) => accountOf(knownPatient(world, email));

const sampleVisit = (given: Partial<Visit>) => ({
  ...newVisit(given.isFirstAvailable ? undefined : 'raman'),
  ...given,
});

export const control = {
  /** The vendor's data for a patient. */
  held,
  /** Overwrites some of it. */
  change: (world, email: string, changes: Partial<Account>) =>
    void Object.assign(held(world, email), changes),
  /** Accepts the terms and creates a visit context, with Priya Raman by default. */
  prepareVisit: (world, email: string, visit: Partial<Visit> = {}) =>
    void Object.assign(held(world, email), { hasAcceptedTerms: true, visitContext: sampleVisit(visit) }),
  /** Leaves a visit open, as if the app had been closed in the waiting room or during the visit. */
  leaveVisitOpen: (world, email: string, where: 'waitingRoom' | 'visit', visit: Partial<Visit> = {}) =>
    openVisit(world, held(world, email), sampleVisit({ cost: selfPay, ...visit }), where === 'visit'),
  /** Emits an event in the running app. One that ends a visit also ends the open one and closes its page. */
  raise: (world, email: string, event: AmwellEvent) => {
    const isEnding = ENDING_EVENTS.includes(event.eventName);
    raise(
      knownPatient(world, email),
      isEnding ? endVisit(world, held(world, email), event) : visitEvent(event),
    );
  },
  /** The next call is refused with "UNAUTHORIZED" and emits "authExpired". */
  lapseSignIn: (world, email: string) => lapse(knownPatient(world, email)),
  /** Takes these providers offline, or all of them. */
  takeOffline: (world, sourceIds?: string[]) => {
    for (const provider of practiceOf(world).providers)
      if (sourceIds?.includes(provider.sourceId) ?? true)
        Object.assign(provider, { availability: 'OFFLINE', waitingRoomCount: 0 });
  },
  setPractice: (world, changes: Partial<ReturnType<typeof practiceOf>>) =>
    void Object.assign(practiceOf(world), changes),
  /** Puts an unread message into the inbox and returns it. */
  deliverMessage: (world, email: string, given: Partial<Received> = {}) => {
    const { inbox } = held(world, email);
    const message: Received = {
      hash: randomUUID(),
      subject: 'How are you today?',
      sentAt: new Date().toISOString(),
      senderName: 'Priya Raman',
      messageBody: '<p>Please tell me whether the fever has gone down.</p>',
      attachments: [],
      canReply: true,
      isUnread: true,
      ...given,
    };
    inbox.unshift(message);
    inbox.sort((one, other) => Date.parse(other.sentAt) - Date.parse(one.sentAt));
    return message;
  },
} satisfies Control;
