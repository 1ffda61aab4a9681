import { parsePhoneNumberFromString } from 'libphonenumber-js';

const validNumber = (text: string) => {
  const phone = parsePhoneNumberFromString(text, 'US');
  return phone?.isValid() ? phone : undefined;
};

/** Keeps the country code only if the number was given with one. */
export const formatPhoneNumber = (text: string) => {
  const isInternational = text.trim().startsWith('+');
  return validNumber(text)?.format(isInternational ? 'INTERNATIONAL' : 'NATIONAL') ?? null;
};

export const formatPhoneNumberE164 = (text: string) => validNumber(text)?.format('E.164') ?? null;
