/*
 * Serves the patient's personal details, state, phone number and acceptance of the terms. Name,
 * birth date, gender and address come from the patient record, while the changes made here go to
 * the telehealth account alone.
 */
import { isPhoneNumber, tenDigits } from '../../patients/data';
import { addressOf } from '../account';
import { type Handlers, type PatientOperations, refuse } from '../contract';
import { termsOfUse } from '../samples/notices';

const GENDERS = { FEMALE: 'Female', MALE: 'Male' };

/**
 * Visits use this for the callback number too. An invalid number throws, so callers can store the
 * result directly.
 */
export const tenDigitsOf = (phoneNumber: string) =>
  isPhoneNumber(phoneNumber)
    ? tenDigits(phoneNumber)
    : refuse('INVALID_PHONE', 'The phone number isn’t valid.');

export const patientOperations: Handlers<PatientOperations> = {
  // The birth date is sent as milliseconds in a string: 1970-01-02 gives "86400000". A stored
  // phone number 6025550123 is shown as (602) 555-0123.
  getConsumer: ({ patient, account }) => ({
    firstName: patient.firstName ?? undefined,
    lastName: patient.lastName ?? undefined,
    birthDate: patient.dateOfBirth ? String(Date.parse(patient.dateOfBirth)) : undefined,
    gender: patient.gender ? GENDERS[patient.gender] : undefined,
    address: addressOf(patient),
    formattedPhone: account.phone.replace(/^(\d{3})(\d{3})/, '($1) $2-'),
  }),
  updateConsumerLocation: ({ account }, stateCode) => {
    if (!/^[A-Z]{2}$/.test(stateCode)) refuse('INVALID_STATE', 'The state isn’t known.');
    account.state = stateCode;
  },
  updateConsumerPhoneNumber: ({ account }, phoneNumber) => {
    account.phone = tenDigitsOf(phoneNumber);
  },
  // Null means that nothing is left to accept.
  getOutstandingDisclaimer: ({ account }) => (account.hasAcceptedTerms ? null : termsOfUse),
  acceptOutstandingDisclaimer: ({ account }) => {
    account.hasAcceptedTerms = true;
  },
};
