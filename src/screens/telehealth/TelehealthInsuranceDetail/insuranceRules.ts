/*
 * Holds the rules of the insurance form as pure functions, without React or vendor calls. Values
 * start in `prefill`, can be checked for gaps and impossible dates, and leave through
 * `toInsuranceData`. In between the month is a name from `MONTHS`, which the date check and the
 * conversion turn into a number. Both checks look at the other subscriber's fields only if
 * `isPrimarySubscriber` is 'NO'.
 */
import type {
  AmwellHealthPlan,
  AmwellInsuranceData,
  AmwellRelationship,
  AmwellSubscription,
} from '@wren/device';
import { isExists } from 'date-fns/isExists';
import DateUtil, { MONTHS } from '#/core/dates/DateUtil';

/** The vendor's format, except that `month` is a name and `day` isn't padded. */
export type InsuranceValues = AmwellInsuranceData;

export interface InsuranceChoices {
  healthPlans: AmwellHealthPlan[];
  /** Without "Self". */
  relationships: AmwellRelationship[];
  /**
   * Also null after a failed read, in which case the form starts without a stored plan.
   */
  subscription?: AmwellSubscription | null;
}

/**
 * Compared with the vendor's display name, so it has to match that exactly.
 */
export const SELF = 'Self';

const OTHER_SUBSCRIBER_FIELDS = ['firstName', 'lastName', 'month', 'day', 'year', 'relationship'] as const;

/**
 * Read in UTC, because local time can shift the day: midnight UTC on 1 March 1968 is still 29
 * February in a zone behind UTC.
 */
const birthDateFields = (milliseconds: string) => {
  const born = new Date(Number.parseInt(milliseconds, 10));
  return {
    month: MONTHS[born.getUTCMonth()],
    day: String(born.getUTCDate()),
    year: String(born.getUTCFullYear()),
  };
};

/**
 * The form's initial values: the stored subscription, falling back to the pickers' first options where those
 * are preselected.
 */
export const prefill = (
  { healthPlans, relationships, subscription }: InsuranceChoices,
  { preselects }: { preselects: boolean },
): InsuranceValues => {
  // All or nothing: if either list is empty, no picker is preselected. This also guards the access
  // to `healthPlans[0]`.
  const hasDefaults = preselects && healthPlans.length > 0 && relationships.length > 0;
  const relationship = subscription?.relationship?.displayName;
  // Set only if the stored relationship names someone other than the patient. Names and birth date
  // are taken from here alone, so with "Self" or no relationship they start empty.
  const other = relationship && relationship !== SELF ? subscription : undefined;

  // The birth date is spread last, so that a stored month replaces the preselected one. `||` lets
  // an empty stored qualifier fall back to the first plan as well.
  return {
    insuranceProvider: subscription?.healthPlan?.qualifier || (hasDefaults ? healthPlans[0].qualifier : ''),
    subscriberId: subscription?.subscriberId ?? '',
    subscriberSuffix: subscription?.subscriberSuffix ?? '',
    isPrimarySubscriber: other ? 'NO' : 'YES',
    firstName: other?.primarySubscriberFirstName ?? '',
    lastName: other?.primarySubscriberLastName ?? '',
    relationship: relationship ?? (hasDefaults ? SELF : ''),
    month: hasDefaults ? MONTHS[0] : '',
    day: '',
    year: '',
    ...(other?.primarySubscriberDateOfBirth && birthDateFields(other.primarySubscriberDateOfBirth)),
  };
};

/** The required fields that are still empty. */
export const missingFields = (values: InsuranceValues, { healthPlans, subscription }: InsuranceChoices) => {
  // The stored plan is searched too, so its suffix rule holds even if the list doesn't contain it.
  const plan = [...healthPlans, subscription?.healthPlan].find(
    one => one?.qualifier === values.insuranceProvider,
  );
  const required: (keyof InsuranceValues)[] = ['insuranceProvider', 'subscriberId'];
  if (plan?.usesSuffix) required.push('subscriberSuffix');
  if (values.isPrimarySubscriber === 'NO') required.push(...OTHER_SUBSCRIBER_FIELDS);
  // Only empty values count as missing; a text of spaces passes.
  return required.filter(field => !values[field]);
};

/**
 * An incomplete date returns false, as its gaps are up to `missingFields`. The year needs four
 * digits without a leading zero, so "198" is impossible at once. For 29 February 1981,
 * `isExists(1981, 1, 29)` is false, as its months count from zero, and the result is true.
 */
export const hasImpossibleBirthDate = ({ isPrimarySubscriber, month, day, year }: InsuranceValues) =>
  isPrimarySubscriber === 'NO' &&
  Boolean(month && day && year) &&
  !(/^[1-9]\d{3}$/.test(year) && isExists(Number(year), MONTHS.indexOf(month), Number(day)));

export const toInsuranceData = (values: InsuranceValues): AmwellInsuranceData => {
  const { month, day, year } = values;
  // An incomplete date goes out as it is, month name included. A complete one such as March, 1
  // becomes "03" and "01".
  if (!month || !day || !year) return values;
  return {
    ...values,
    month: DateUtil.zeroPad(DateUtil.getMonthFromString(month), 2),
    day: DateUtil.zeroPad(Number(day), 2),
  };
};
