/*
 * Tests the pure rules of the insurance form: its initial values, the conversion to the vendor's
 * format and the check of the birth date. The cases share one set of choices, and the date cases
 * override single fields of `blank`, the values without preselection.
 */
import { hasImpossibleBirthDate, prefill, toInsuranceData } from './insuranceRules';

const healthPlans = [
  { name: 'First plan', qualifier: 'FIRST', usesSuffix: false },
  { name: 'Second plan', qualifier: 'SECOND', usesSuffix: true },
];
const choices = { healthPlans, relationships: [{ displayName: 'Spouse' }] };
const blank = prefill(choices, { preselects: false });

test('pickers start empty, or at their first options where those are preselected', () => {
  expect(blank).toMatchObject({
    insuranceProvider: '',
    month: '',
    relationship: '',
    isPrimarySubscriber: 'YES',
  });
  const preselected = prefill(choices, { preselects: true });
  expect(preselected).toMatchObject({ insuranceProvider: 'FIRST', month: 'January', relationship: 'Self' });
  // Day and year are still empty, so the conversion leaves the month as a name.
  expect(toInsuranceData(preselected).month).toBe('January');
});

test('a stored subscription wins over the preselection, and its birth date survives the round trip', () => {
  // Month 2 is March, as `Date.UTC` counts months from zero. The milliseconds are passed as a
  // string, which `prefill` parses.
  const subscription = {
    healthPlan: healthPlans[1],
    relationship: { displayName: 'Spouse' },
    primarySubscriberFirstName: 'Ada',
    primarySubscriberDateOfBirth: String(Date.UTC(1968, 2, 1)),
  };
  const values = prefill({ ...choices, subscription }, { preselects: true });

  expect(values).toMatchObject({
    insuranceProvider: 'SECOND',
    isPrimarySubscriber: 'NO',
    firstName: 'Ada',
    month: 'March',
    day: '1',
  });
  expect(toInsuranceData(values)).toMatchObject({ month: '03', day: '01', year: '1968' });
});

// 1980 is a leap year, 1981 isn't. The last date can't exist either, but it doesn't count while
// the patient is the primary subscriber.
test.each([
  ['NO', 'February', '29', '1980', false],
  ['NO', 'February', '29', '1981', true],
  ['NO', 'March', '0', '1981', true],
  ['NO', 'March', '5', '198', true],
  ['YES', 'February', '30', '1981', false],
] as const)(
  'primary subscriber %s, born %s %s, %s: impossible is %s',
  (isPrimarySubscriber, month, day, year, expected) => {
    expect(hasImpossibleBirthDate({ ...blank, isPrimarySubscriber, month, day, year })).toBe(expected);
  },
);
