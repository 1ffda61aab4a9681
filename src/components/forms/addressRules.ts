import type { TFunction } from 'i18next';
import { z } from 'zod/v3';
import type { extractAddress } from '#/core/places/extractAddress';
import { requiredText } from './fieldRules';

const ALLOWED = /^[^\r\n*&%$#@?]*$/;
const POSTAL_CODE = /^\d{5}(-\d{4})?$/;

/** The address schema with its messages. A field shows its first error. */
export const addressRules = (t: TFunction<'form-AddressForm'>) => {
  const text = z.string().regex(ALLOWED, t('error.invalidChar'));

  return z.object({
    line1: requiredText(t('error.line1.required')).regex(ALLOWED, t('error.invalidChar')),
    line2: text.nullish(),
    city: requiredText(t('error.city.required')).regex(ALLOWED, t('error.invalidChar')),
    state: requiredText(t('error.state.required')),
    postalCode: requiredText(t('error.postalCode.required')).regex(POSTAL_CODE, t('error.postalCode.format')),
  });
};

export type AddressValues = z.infer<ReturnType<typeof addressRules>>;

export const REQUIRED_ADDRESS_FIELDS = ['line1', 'city', 'state', 'postalCode'] as const;

/** The address and position of a chosen street suggestion. */
export type ChosenPlace = ReturnType<typeof extractAddress>;
