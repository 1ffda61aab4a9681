/*
 * Checks the sign-up rules and the button's state together. Each row replaces one field of an
 * otherwise complete form, then compares that field's first error message and whether the patient
 * can continue. The real translations are loaded, so the expected messages are the texts shown in
 * the app.
 */
import i18next from 'i18next';
import { initI18next } from '#/translation/initI18next';
import { canContinue, type SignUpValues, signUpRules } from './signUpRules';

initI18next();
// Months count from zero, so this is noon on 15 June 2026. Someone born on 06/15/2008 turns 18
// that day, and someone born on 06/16/2008 is one day short.
jest.useFakeTimers({ now: new Date(2026, 5, 15, 12) });

const rules = signUpRules(
  i18next.getFixedT(null, 'screen-Onboarding-OnboardingSignUp'),
  i18next.getFixedT(null, 'form-AddressForm'),
);

const complete: SignUpValues = {
  firstName: 'Ada',
  lastName: 'Quill',
  dob: '03/05/1990',
  email: 'ada@patients.example',
  linkedPhoneNumber: '+1 602-555-0100',
  password: 'Rainy.Day.2027',
  confirmPassword: 'Rainy.Day.2027',
  legalSex: 'FEMALE',
  line1: '1 Main Street',
  line2: '',
  city: 'Mesa',
  state: 'AZ',
  postalCode: '85201',
};

/**
 * Also expected for 02/30/1990: that date fits the pattern, which allows day 30 in every month,
 * and fails only at the age test.
 */
const TOO_YOUNG = 'In order to use this app you need to be 18 years or older.';

// Message and button are independent: a one-letter first name has an error but leaves the button
// on, while an empty legal sex has no error and turns it off.
it.each<[keyof SignUpValues, string, message: string | undefined, isButtonOn: boolean]>([
  ['dob', '06/15/2008', undefined, true],
  ['dob', '06/16/2008', TOO_YOUNG, false],
  ['dob', '02/30/1990', TOO_YOUNG, false],
  ['dob', '03/05/1890', 'DOB invalid', false],
  ['dob', '', 'DOB invalid', false],
  ['email', '', 'Email invalid', false],
  ['email', 'ada @patients.example', 'Email invalid', false],
  ['linkedPhoneNumber', '+1 602-555-010', 'Phone invalid', false],
  ['firstName', '', 'Required', false],
  ['firstName', 'A', 'Must be at least 2 characters', true],
  ['legalSex', '', undefined, false],
  ['line2', '#4', 'The following characters are not allowed: *&%$#@?', true],
  ['postalCode', '85201-123', 'Zip invalid', false],
  ['password', 'Rainy-Day-2027', '', false],
  ['confirmPassword', '', '', false],
  ['confirmPassword', 'Rainy', 'The passwords you entered don’t match. Please try again.', true],
])('%s "%s" gives the errors %j, and the button is enabled: %s', (field, value, message, isButtonOn) => {
  const values = { ...complete, [field]: value };
  expect(rules.safeParse(values).error?.issues.find(({ path }) => path[0] === field)?.message).toBe(message);
  expect(canContinue(rules, values)).toBe(isButtonOn);
});
