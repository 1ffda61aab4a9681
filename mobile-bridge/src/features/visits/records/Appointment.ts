import type { GetVisitDetailQuery, GetVisitListQuery } from '../../../queries/serviceLayer.generated';

type Patient<Data extends { patient: unknown }> = NonNullable<Data['patient']>;

/** A visit with all the fields of the detail screen. */
export type Appointment = NonNullable<Patient<GetVisitDetailQuery>['appointment']>;

/** A visit with the fields of the lists. */
export type ListedAppointment = NonNullable<Patient<GetVisitListQuery>['appointments']>[number];

export type Department = NonNullable<Appointment['department']>;
export type Provider = NonNullable<ListedAppointment['provider']>;

/** The most visits that the service returns per request. */
export const APPOINTMENTS_LIMIT = 20;

export const TIME_IN_HOURS_TO_KEEP_PASSED_APPOINTMENTS_SHOWING_AS_UPCOMING = 2;

export type VisitTimeFrame = 'past' | 'upcoming';

/** The formats of a visit's date. */
export const DateVariant = { past: 'past', upcoming: 'upcoming', upcomingCard: 'upcomingCard' } as const;
export type DateVariant = keyof typeof DateVariant;
