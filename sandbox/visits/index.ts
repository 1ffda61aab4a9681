/*
 * Answers the queries and mutations about a patient's visits and lets tests arrange a schedule.
 * Single visits are looked up through knownVisit, which ends an unknown id with a 404. Queries,
 * mutations and test controls work on the same live visit objects, so a cancellation shows in the
 * next query. The video and check-in links carry a ticket that names the patient and the visit,
 * and the pages read it back under the same kind.
 */
import type { Control, Resolvers } from '../capability';
import { issue } from '../identity/tickets';
import { knownPatient, type Patient } from '../patients/data';
import { serviceLayerError } from '../refusals';
import { addVisit, type NewVisit, type Visit, visitsOf, visitWithId } from './data';
import { type Department, departmentWithId } from './departments';
import { listVisits, type Wanted } from './list';
import { type Provider, pictureOf, providerWithId } from './providers';

export { routes } from './pages';

/**
 * In seconds, hence the factor 1000 where the expiration is reckoned.
 */
const HOUR = 3600;

/**
 * Mutations may come without a patient. They get the same 404 as an unknown visit.
 */
const knownVisit = (patient: Patient | undefined, appointmentId: number) => {
  const visit = patient && visitWithId(patient, appointmentId);
  if (!visit) throw serviceLayerError(404, 'Appointment not found');
  return visit;
};

type Asking = { appointmentId: number };

export const serviceLayer = {
  Patient: {
    appointments: (patient: Patient, wanted: Wanted) => listVisits(visitsOf(patient), wanted),
    appointment: (patient: Patient, { appointmentId }: Asking) => knownVisit(patient, appointmentId),
    appointmentTelehealthDeepLink: async (
      patient: Patient,
      { appointmentId }: Asking,
      { world, address },
    ) => {
      const { visitType, lacksVideoLink } = knownVisit(patient, appointmentId);
      // An office visit and a video visit without a link both give null rather than an error.
      if (visitType !== 'VIRTUAL' || lacksVideoLink) return null;
      const ticket = await issue(world, 'videoVisit', { sub: patient.id, appointmentId }, HOUR);
      return {
        deepLink: `${address}/pages/video-visit/${ticket}`,
        expiration: new Date(Date.now() + HOUR * 1000).toISOString(),
      };
    },
  },
  Appointment: {
    // A visit stores only ids, so its department and provider are looked up when a query asks for
    // them.
    department: ({ departmentId }: Visit) => departmentWithId(departmentId),
    provider: ({ providerId }: Visit) => providerWithId(providerId),
    providerNpi: ({ providerId }: Visit) => providerWithId(providerId)?.npi,
    appointmentType: (visit: Visit) => visit.patientAppointmentTypeName,
  },
  Department: {
    imageUrl: ({ brand }: Department, _, { address }) =>
      brand === 'ORIOLE' ? `${address}/pictures/urgent-care.svg` : null,
  },
  Provider: {
    imageUrl: (provider: Provider, _, { address }) => pictureOf(provider, address),
  },
  Mutation: { appointment: () => ({}) },
  AppointmentMutation: {
    cancelAppointment: (_, { appointmentId }: Asking, { patient }) => {
      const visit = knownVisit(patient, appointmentId);
      // Both tests are needed. The status is set when the visit is made and doesn't move on with
      // the clock, so a visit can still say FUTURE after its start. A second cancellation fails on
      // the status.
      if (visit.appointmentStatus !== 'FUTURE' || new Date(visit.startDateTime) < new Date())
        throw serviceLayerError(409, 'The appointment can no longer be cancelled');
      // The visit stays on the schedule, and lists leave it out unless they ask for cancelled
      // ones.
      visit.appointmentStatus = 'CANCELLED';
      visit.cancelledDateTime = new Date().toISOString();
      return { status: 'CANCELLED' };
    },
    generateOnlineCheckInUrl: async (_, { appointmentId }: Asking, { world, patient, address }) => {
      // Submitting the forms ends the eligibility, so asking for another link afterwards gives the
      // 409.
      if (!knownVisit(patient, appointmentId).onlineCheckInEligibility.isEligible)
        throw serviceLayerError(409, 'The appointment has no forms to fill in');
      const ticket = await issue(world, 'checkIn', { sub: patient?.id, appointmentId }, HOUR);
      return { url: `${address}/pages/check-in/${ticket}` };
    },
  },
} satisfies Resolvers;

/**
 * A change is written as given and derives nothing anew: a new startDateTime leaves endDateTime as
 * it was. Clearing empties the array in place, because visitsOf goes on handing out that same
 * array.
 */
export const control = {
  /** Puts a visit on a patient's schedule and returns it. */
  add: (world, email: string, visit: NewVisit) => addVisit(knownPatient(world, email), visit),
  /** Changes a visit, as the practice would: `{ appointmentStatus: 'CHECKED_IN' }`. */
  change: (world, email: string, appointmentId: number, changes: Partial<Visit>) =>
    Object.assign(knownVisit(knownPatient(world, email), appointmentId), changes),
  /** Empties a patient's schedule. */
  clear: (world, email: string) => void visitsOf(knownPatient(world, email)).splice(0),
  /** All visits of a patient, as they are now. */
  all: (world, email: string) => visitsOf(knownPatient(world, email)),
} satisfies Control;
