/*
 * Defines what a valid sign-up is and when its button is enabled. The address rules are extended
 * with the personal fields, and the form's value type is inferred from the result, so schema and
 * type change together. Comparing the passwords needs both fields and therefore happens on the
 * whole object. An empty confirmation skips that comparison and fails only its own length rule,
 * which has no text.
 */
import type { TFunction } from 'i18next';
import { z } from 'zod/v3';
import { addressRules, REQUIRED_ADDRESS_FIELDS } from '#/components/forms/addressRules';
import { EMAIL_ADDRESS, invalidFields, nameRule, PHONE_NUMBER } from '#/components/forms/fieldRules';
import DateUtil from '#/core/dates/DateUtil';
import { isStrongPassword } from '#/core/passwords/passwordRules';

/**
 * Needs two-digit months and days and a year from 1900 to 2099. It doesn't know month lengths, so
 * 02/30/1990 passes here and is left to `minAgeTest`.
 */
const BIRTH_DATE = /^(0[1-9]|1[0-2])\/(0[1-9]|[12]\d|3[01])\/(19|20)\d{2}$/;

/**
 * The plus sign stays, which lets `tenDigitsOf` recognise and remove the leading "+1".
 */
const withoutPunctuation = (phone: string) => phone.replace(/[()\-\s]/g, '');

/** "+1 602-555-0142" becomes "6025550142". */
export const tenDigitsOf = (phone: string) => withoutPunctuation(phone).replace(/^\+1/, '');

/**
 * Each field shows its first error. The password's messages are empty because its checklist shows what is
 * missing.
 */
export const signUpRules = (
  t: TFunction<'screen-Onboarding-OnboardingSignUp'>,
  tAddress: TFunction<'form-AddressForm'>,
) =>
  addressRules(tAddress)
    .extend({
      firstName: nameRule(t('error.required'), t('error.minLength')),
      lastName: nameRule(t('error.required'), t('error.minLength')),
      dob: z.string().regex(BIRTH_DATE, t('error.dobInvalid')).refine(DateUtil.minAgeTest, t('error.minAge')),
      linkedPhoneNumber: z
        .string()
        .refine(phone => PHONE_NUMBER.test(withoutPunctuation(phone)), t('error.phoneInvalid')),
      legalSex: z.string(),
      email: z.string().regex(EMAIL_ADDRESS, t('error.emailInvalid')),
      password: z.string().refine(isStrongPassword, ''),
      confirmPassword: z.string().min(1, ''),
    })
    .refine(({ password, confirmPassword }) => !confirmPassword || confirmPassword === password, {
      path: ['confirmPassword'],
      message: t('error.confirmPasswordError'),
    });

type SignUpRules = ReturnType<typeof signUpRules>;
export type SignUpValues = z.infer<SignUpRules>;

export const EMPTY_SIGN_UP: SignUpValues = {
  firstName: '',
  lastName: '',
  dob: '',
  email: '',
  linkedPhoneNumber: '',
  password: '',
  confirmPassword: '',
  legalSex: '',
  line1: '',
  line2: '',
  city: '',
  state: '',
  postalCode: '',
};

/**
 * Being filled is enough for these. The schema accepts an empty `legalSex`, so this list is what
 * makes it required.
 */
const MUST_BE_FILLED = ['firstName', 'lastName', 'legalSex', 'confirmPassword'] as const;
/**
 * These must pass their rules: "+1 602-555-010" is filled but one digit short, so it keeps the
 * button disabled.
 */
const MUST_BE_VALID = ['dob', 'email', 'linkedPhoneNumber', 'password', ...REQUIRED_ADDRESS_FIELDS];

/**
 * A short name, an invalid apartment or a mismatched confirmation leave the button enabled: pressing it shows
 * their errors.
 */
export const canContinue = (rules: SignUpRules, values: Partial<SignUpValues>) => {
  const invalid = invalidFields(rules, values);
  return (
    MUST_BE_FILLED.every(field => values[field]) && !MUST_BE_VALID.some(field => invalid.includes(field))
  );
};
