import type { GetVisitDetailQuery, GetVisitListQuery } from '../../../queries/serviceLayer.generated';

type Patient<Answer extends { patient: unknown }> = NonNullable<Answer['patient']>;

/** One visit, with all that its own screen shows. */
export type Appointment = NonNullable<Patient<GetVisitDetailQuery>['appointment']>;

/** A visit as the lists know it. */
export type ListedAppointment = NonNullable<Patient<GetVisitListQuery>['appointments']>[number];

export type Department = NonNullable<Appointment['department']>;
export type Provider = NonNullable<ListedAppointment['provider']>;

/** The service gives no more visits than this at once. */
export const APPOINTMENTS_LIMIT = 20;

export const TIME_IN_HOURS_TO_KEEP_PASSED_APPOINTMENTS_SHOWING_AS_UPCOMING = 2;

/** Upcoming or past. */
export type VisitTimeFrame = 'past' | 'upcoming';

/** The layouts of a visit's date. */
export const DateVariant = { past: 'past', upcoming: 'upcoming', upcomingCard: 'upcomingCard' } as const;
export type DateVariant = keyof typeof DateVariant;
