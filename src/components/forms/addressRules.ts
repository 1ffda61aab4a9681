import type { TFunction } from 'i18next';
import { z } from 'zod/v3';

const ALLOWED = /^[^\r\n*&%$#@?]*$/;
const POSTAL_CODE = /^\d{5}(-\d{4})?$/;

/** What an address must be like, with what is said where it isn't. The first broken rule of a field counts. */
export const addressRules = (t: TFunction<'form-AddressForm'>) => {
  const text = z.string().regex(ALLOWED, t('error.invalidChar'));
  const required = (message: string) => z.string().regex(/\S/, message);

  return z.object({
    line1: required(t('error.line1.required')).regex(ALLOWED, t('error.invalidChar')),
    line2: text.nullish(),
    city: required(t('error.city.required')).regex(ALLOWED, t('error.invalidChar')),
    state: required(t('error.state.required')),
    postalCode: required(t('error.postalCode.required')).regex(POSTAL_CODE, t('error.postalCode.format')),
  });
};

export type AddressValues = z.infer<ReturnType<typeof addressRules>>;
