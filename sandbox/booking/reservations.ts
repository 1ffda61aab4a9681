/*
 * Holds a slot for a session for a limited time and turns the held slot into a visit. Each world
 * has two stores: the latest reservation of each slot and the slots taken elsewhere. `isOpenTo`
 * reads both, for the search as well as for `reserve`, which then overwrites the slot's entry;
 * `book` finds the entry by reservation id and attaches the visit. Expired entries stay in the map
 * until the slot is reserved again.
 */
import { randomUUID } from 'node:crypto';
import { addMinutes } from 'date-fns';
import type { RequestContext } from '../capability';
import { refused, signedIn } from '../refusals';
import { addVisit, type Visit } from '../visits/data';
import { perWorld, type World } from '../world';
import { type Slot, slotWithId } from './slots';

interface Reservation {
  id: string;
  slot: Slot;
  sessionId?: string;
  expirationTime: string;
  /** Set once the reservation has been booked. */
  visit?: Visit;
}

/**
 * One list for both the type of `Booking.timeSlot` and the comparison in `book`, so a field added
 * here is required and checked alike.
 */
const SLOT_FIELDS = ['appointmentTypeId', 'calendarId', 'date', 'startTime', 'endTime'] as const;

export interface Booking {
  reasonForAppointment: string;
  reservationId: string;
  timeSlot: Pick<Slot, (typeof SLOT_FIELDS)[number]>;
}

const HOLD_MINUTES = 10;

/** The latest reservation of each slot, by `availabilityId`. */
const reservations = perWorld(() => new Map<string, Reservation>());

/** The slots that were booked outside the app. */
export const takenElsewhere = perWorld(() => new Set<string>());

const hasExpired = ({ expirationTime }: Reservation) => Date.parse(expirationTime) <= Date.now();

/** A reservation blocks other sessions; a visit blocks everyone until it is cancelled. */
export const isOpenTo = ({ world, sessionId }: RequestContext, { availabilityId }: Slot) => {
  // Comes first, so it overrides even the session's own reservation.
  if (takenElsewhere(world).has(availabilityId)) return false;
  const reservation = reservations(world).get(availabilityId);
  if (!reservation) return true;
  if (reservation.visit) return reservation.visit.appointmentStatus === 'CANCELLED';
  // Two missing session ids would be equal, hence the `Boolean`: without a session id, an
  // unexpired reservation blocks everyone.
  return hasExpired(reservation) || (Boolean(sessionId) && reservation.sessionId === sessionId);
};

const slotTaken = refused(409, 'The time slot is no longer available.');

export const reserve = (availabilityId: string, asked: RequestContext) => {
  const slot = slotWithId(availabilityId);
  if (!slot || !isOpenTo(asked, slot)) return slotTaken;
  const expirationTime = addMinutes(new Date(), HOLD_MINUTES).toISOString();
  const reservation = { id: randomUUID(), slot, sessionId: asked.sessionId, expirationTime };
  // Reserving again restarts the time: a slot reserved at 9:00 and again at 9:06 is held until
  // 9:16. The id from 9:00 is gone from the map then, and `book` answers it with 404.
  reservations(asked.world).set(availabilityId, reservation);
  return { errors: [], reservation };
};

export const book = ({ reasonForAppointment, reservationId, timeSlot }: Booking, asked: RequestContext) => {
  const { world } = asked;
  // Throws when no patient is signed in, unlike the checks below, which return a refusal.
  const patient = signedIn(asked);
  const reservation = [...reservations(world).values()].find(({ id }) => id === reservationId);
  if (!reservation) return refused(404, 'There is no such reservation.');
  // Checked before the expiry, so booking twice gives 409 even when the ten minutes are over.
  if (reservation.visit) return refused(409, 'The reservation was booked already.');
  if (hasExpired(reservation)) return refused(410, 'The reservation has expired.');
  const { slot } = reservation;
  if (takenElsewhere(world).has(slot.availabilityId)) return slotTaken;
  if (SLOT_FIELDS.some(field => timeSlot[field] !== slot[field]))
    return refused(422, 'The time slot is not the reserved one.');
  if (!reasonForAppointment) return refused(422, 'A reason for the appointment is required.');

  // From here on the visit's status decides about the slot, and the expiration time no longer
  // matters.
  reservation.visit = addVisit(patient, {
    startDateTime: slot.startAtUtc,
    departmentId: slot.calendar.department.departmentId,
    providerId: slot.calendar.provider.providerId,
  });
  return { errors: [], appointmentReferenceId: reservation.visit.appointmentId };
};

/**
 * Booked reservations get the new time too, without effect, as their visit is looked at first.
 */
export const endHolds = (world: World) => {
  for (const reservation of reservations(world).values())
    reservation.expirationTime = new Date().toISOString();
};
