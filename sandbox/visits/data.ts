/*
 * Keeps the visits of each patient and completes them from the few fields that a sample or a test
 * gives. A patient's records setting selects the sample set, and planned fills in the rest of each
 * entry. The array from visitsOf is the live schedule: addVisit pushes to it, and other modules
 * change its visits in place, so callers must not treat it as a copy. Sample dates are relative to
 * the moment when the set is built, which keeps past visits past and future ones ahead.
 */
import { addDays, addMinutes } from 'date-fns';
import { formatInTimeZone, fromZonedTime } from 'date-fns-tz';
import type { Patient } from '../patients/data';
import { perWorld } from '../world';
import { departmentWithId } from './departments';

export interface Visit {
  appointmentId: number;
  appointmentStatus: 'CANCELLED' | 'CHARGE_ENTERED' | 'CHECKED_IN' | 'CHECKED_OUT' | 'FUTURE' | 'OPEN';
  appointmentTypeId: number | null;
  patientAppointmentTypeName: string;
  cancelledDateTime: string | null;
  departmentId: number | null;
  providerId: number | null;
  startDateTime: string;
  endDateTime: string;
  timezoneIana: string;
  visitType: 'HOME' | 'OFFICE' | 'UNKNOWN' | 'VIRTUAL';
  onlineCheckInEligibility: {
    isEligible: boolean;
    checkInStatus: 'COMPLETED' | 'NOT_STARTED' | 'STARTED' | 'UNKNOWN';
  };
  /** A video visit for which the telehealth service has no link. */
  lacksVideoLink?: boolean;
}

/** The required fields of a new visit; the rest is derived from its department and start. */
export type NewVisit = Partial<Visit> & { startDateTime: string };

/**
 * In minutes. It sets the end of a visit that doesn't bring its own.
 */
const DURATION = 30;

/**
 * One counter for all worlds and patients, so no two generated ids are equal. It is raised before
 * use, which makes the first id 410001.
 */
let lastId = 410_000;

/** Formats an instant with the zone's UTC offset at that time. */
const written = (moment: Date, zone: string) => formatInTimeZone(moment, zone, "yyyy-MM-dd'T'HH:mm:ssXXX");

/**
 * The order of the fields matters: the visit's own values override the defaults above them, and
 * the start comes last so that it is always rewritten with the zone's offset. At department 101,
 * 2026-03-05T16:30:00Z becomes 2026-03-05T09:30:00-07:00 and the end 10:00:00-07:00. An
 * endDateTime that is passed in stays as written. A null department isn't replaced by 101, and its
 * zone falls back to UTC.
 */
const planned = (visit: NewVisit): Visit => {
  const { departmentId = 101, timezoneIana } = visit;
  const place = departmentWithId(departmentId);
  const zone = timezoneIana ?? place?.timezoneIana ?? 'UTC';
  const start = new Date(visit.startDateTime);
  return {
    appointmentId: ++lastId,
    appointmentStatus: start < new Date() ? 'CHECKED_OUT' : 'FUTURE',
    appointmentTypeId: 82,
    patientAppointmentTypeName: 'Office Visit',
    cancelledDateTime: null,
    departmentId,
    providerId: place?.brand === 'ORIOLE' ? null : 11,
    endDateTime: written(addMinutes(start, DURATION), zone),
    timezoneIana: zone,
    visitType: 'OFFICE',
    onlineCheckInEligibility: { isEligible: false, checkInStatus: 'UNKNOWN' },
    ...visit,
    startDateTime: written(start, zone),
  };
};

const inMinutes = (minutes: number) => addMinutes(new Date(), minutes).toISOString();

/** A local time at the department, this many days from now. */
const onDay = (days: number, time: string, departmentId = 101) => {
  const zone = departmentWithId(departmentId)?.timezoneIana ?? 'UTC';
  // Takes the calendar day in the department's zone, not in UTC. At 2026-03-06T03:00Z it is still
  // 5 March in Phoenix, so two days ahead at 09:30 is 7 March, 16:30Z.
  const day = formatInTimeZone(addDays(new Date(), days), zone, 'yyyy-MM-dd');
  return fromZonedTime(`${day}T${time}`, zone).toISOString();
};

/**
 * Several visits share this object. Replace it as a whole on a visit, as the check-in page does,
 * because setting a field in it would change the others too.
 */
const formsToFill = { isEligible: true, checkInStatus: 'NOT_STARTED' } as const;

const fewVisits = (): NewVisit[] => [
  { startDateTime: onDay(2, '09:30'), onlineCheckInEligibility: formsToFill },
  { startDateTime: onDay(2, '15:00'), visitType: 'VIRTUAL', providerId: 13 },
  { startDateTime: onDay(16, '11:15'), providerId: 13 },
  { startDateTime: onDay(-24, '10:00') },
  { startDateTime: onDay(-61, '17:45', 201), departmentId: 201 },
  { startDateTime: onDay(-412, '08:30'), providerId: 13, visitType: 'VIRTUAL' },
];

const EARLIER_VISITS = 26;

const manyVisits = (): NewVisit[] => [
  {
    startDateTime: inMinutes(12),
    visitType: 'VIRTUAL',
    departmentId: 102,
    providerId: 12,
    onlineCheckInEligibility: formsToFill,
  },
  { startDateTime: onDay(1, '07:45', 102), departmentId: 102, providerId: 12 },
  { startDateTime: onDay(1, '18:00', 201), departmentId: 201 },
  // Of a type that the practice cancels by phone only.
  { startDateTime: onDay(6, '13:30'), appointmentTypeId: 42, providerId: 13 },
  { startDateTime: onDay(20, '09:00', 103), departmentId: 103, providerId: 12 },
  { startDateTime: onDay(90, '16:15', 102), departmentId: 102, visitType: 'VIRTUAL', lacksVideoLink: true },
  { startDateTime: onDay(-20, '18:30', 201), departmentId: 201 },
  ...Array.from({ length: EARLIER_VISITS }, (_, at) => {
    // The remainders run through departments, times and providers at different paces, which mixes
    // them. Entry 1 is 45 days back at 11:30 in department 102, by video with provider 12. Entry 2
    // falls on 201 and names no provider, so planned sets null.
    const departmentId = [101, 102, 201, 103][at % 4];
    return {
      startDateTime: onDay(-12 - at * 33, ['08:15', '11:30', '16:45'][at % 3], departmentId),
      departmentId,
      ...(departmentId !== 201 && {
        providerId: [11, 12, 13][at % 3],
        visitType: at % 5 === 1 ? ('VIRTUAL' as const) : ('OFFICE' as const),
      }),
    };
  }),
];

/**
 * Functions rather than arrays, so a set is built, and its dates are reckoned, only when it is
 * needed.
 */
const samples = { many: manyVisits, few: fewVisits, none: () => [] };

export const visitsOf = perWorld((patient: Patient): Visit[] => samples[patient.records]().map(planned));

/** Puts a visit on the patient's schedule. */
export const addVisit = (patient: Patient, visit: NewVisit) => {
  // The returned object is the one on the schedule, so later changes to the visit show in it.
  const added = planned(visit);
  visitsOf(patient).push(added);
  return added;
};

export const visitWithId = (patient: Patient, appointmentId: number) =>
  visitsOf(patient).find(visit => visit.appointmentId === appointmentId);
