/*
 * Checks the slot search and the way from reservation to visit by calling the functions directly,
 * without a server. Tests take their slots from search results, because the dates on offer move
 * with today. Each session starts in a world of its own, so reservations from one test don't block
 * slots in another.
 */
import assert from 'node:assert/strict';
import { randomUUID } from 'node:crypto';
import { test } from 'node:test';
import type { RequestContext } from '../capability';
import { patientWithEmail, samplePatients } from '../patients/data';
import { visitsOf } from '../visits/data';
import { worldOf } from '../world';
import { calendarIds } from './calendars';
import { book, endHolds, reserve } from './reservations';
import { type Search, searchAvailabilities } from './search';
import { monthsAfter, type Slot, todayAt, weekdayOf } from './slots';

const newSession = () => {
  const world = worldOf(randomUUID());
  return {
    world,
    patient: patientWithEmail(world, samplePatients.ben.email)!,
    address: '',
    sessionId: 'one',
  };
};

/**
 * Follows the cursors to the last page. The recursion hands on `asked`, so all pages come from one
 * world, while a call without it starts a new one.
 */
const allSlots = (search: Search, asked: RequestContext = newSession()): Slot[] => {
  const { pages, pageInfo } = searchAvailabilities(search, asked);
  const later = pageInfo.nextCursor ? allSlots({ ...search, after: pageInfo.nextCursor }, asked) : [];
  return [...pages.flatMap(({ timeSlots }) => timeSlots), ...later];
};

const idsOf = (slots: Slot[]) => slots.map(({ availabilityId }) => availabilityId);
const lastSlotOfFirstPage = (asked: RequestContext) =>
  searchAvailabilities({}, asked).pages.at(-1)!.timeSlots[0];
/**
 * Undefined means that there were no errors, which the tests take as success.
 */
const codeOf = ({ errors }: { errors: { code: number }[] }) => errors[0]?.code;

/**
 * Fails the test at once if the slot is refused; otherwise the result has the shape that `book`
 * takes.
 */
const reserved = (slot: Slot, asked: RequestContext) => {
  const answer = reserve(slot.availabilityId, asked);
  assert.ok('reservation' in answer);
  return { reasonForAppointment: 'Cough', reservationId: answer.reservation.id, timeSlot: slot };
};

test('the pages contain every slot once, and each filter keeps exactly its matches', () => {
  const all = allSlots({});
  assert.ok(all.length > 500);
  assert.equal(new Set(idsOf(all)).size, all.length);

  // Only the time of day counts in these values. The check needs no upper bound, since the latest
  // start in any calendar is 19:30.
  const evening = { minStartTime: '1970-01-01T17:00:00.000Z', maxStartTime: '1970-01-01T20:00:00.000Z' };
  const cases: [Search, (slot: Slot) => boolean][] = [
    [evening, ({ startTime }) => startTime >= '17:00'],
    [{ daysOfWeek: ['SATURDAY'] }, ({ date }) => weekdayOf(date) === 'SATURDAY'],
    [{ gender: 'MALE' }, ({ calendar }) => calendar.provider.gender === 'MALE'],
    [{ language: 'KOREAN' }, ({ calendar }) => calendar.provider.lastName === 'Baek'],
    [{ athenaId: '1000000016' }, ({ calendar }) => calendar.provider.providerId === 16],
    [{ geo: { lat: 40.75, lng: -73.99, radius: 50 } }, ({ calendar }) => calendar.department.state === 'NY'],
  ];
  for (const [search, isKept] of cases)
    assert.deepEqual(idsOf(allSlots(search)), idsOf(all.filter(isKept)), JSON.stringify(search));
});

test('the booked-out provider has slots only in the following six months', () => {
  const search = { calendarIds: calendarIds.bookedOutOwnProvider };
  assert.deepEqual(allSlots(search), []);
  // Without a start date the search covers six months, just as long as this provider is booked
  // out. Moving the start by six months gets past that.
  const later = monthsAfter(todayAt(lastSlotOfFirstPage(newSession()).calendar), 6);
  assert.ok(allSlots({ ...search, minStartDate: `${later}T00:00:00.000Z` }).length > 100);
});

test('a reservation blocks other sessions until it expires, and can’t be booked after that', () => {
  const asked = newSession();
  const other = { ...asked, sessionId: 'other' };
  const slot = lastSlotOfFirstPage(asked);
  reserved(slot, asked);
  // The same session may reserve its slot again. The new reservation replaces the first, so the
  // booking has to carry the second id.
  const booking = reserved(slot, asked);
  assert.equal(codeOf(reserve(slot.availabilityId, other)), 409);
  // Sets the expiry to the present moment, which already counts as expired, so the test needs no
  // waiting.
  endHolds(asked.world);
  assert.equal(codeOf(book(booking, asked)), 410);
  reserved(slot, other);
});

test('a reservation becomes one visit, only for a signed-in patient and its own slot', () => {
  const asked = newSession();
  const slot = lastSlotOfFirstPage(asked);
  const booking = reserved(slot, asked);
  assert.throws(() => book(booking, { ...asked, patient: undefined }), /Authentication required/);
  // A refusal for the wrong slot leaves the reservation as it was, so the next line can still book
  // it.
  assert.equal(codeOf(book({ ...booking, timeSlot: { ...slot, startTime: '03:00:00' } }, asked)), 422);
  assert.equal(codeOf(book(booking, asked)), undefined);
  assert.equal(codeOf(book(booking, asked)), 409);
  // Even the session that held the slot is refused now, because a visit blocks everyone.
  assert.equal(codeOf(reserve(slot.availabilityId, asked)), 409);

  const visit = visitsOf(asked.patient).at(-1)!;
  // Instants are compared as numbers, so a difference in how the two strings are written doesn't
  // matter.
  assert.deepEqual(
    [Date.parse(visit.startDateTime), visit.providerId, visit.departmentId],
    [Date.parse(slot.startAtUtc), slot.calendar.provider.providerId, slot.calendar.department.departmentId],
  );
  // The reservation refers to its visit, and `isOpenTo` reads the status there, so cancelling
  // opens the slot again.
  visit.appointmentStatus = 'CANCELLED';
  reserved(slot, asked);
});
