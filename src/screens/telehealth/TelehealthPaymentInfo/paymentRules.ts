import type { AmwellCard, AmwellPaymentMethod } from '@wren/device';
import type { TFunction } from 'i18next';
import { z } from 'zod/v3';
import { requiredText } from '#/components/forms/fieldRules';

export type PaymentValues = Required<AmwellCard>;

const CARD_NUMBERS = [
  /^3[47]\d{13}$/, // American Express
  /^6011(\d{12}|\d{15})$/, // Discover
  /^65\d{14}$/,
  /^(5[1-5]|2[2-7])(\d{14}|\d{17})$/, // Mastercard
  /^4(\d{12}|\d{15}|\d{18})$/, // Visa
];

export const EXPIRY_LENGTH = 5;

export const withoutBlanks = (text: string) => text.replace(/\s/g, '');

/** A card is valid through the end of its expiry month. */
const hasExpired = (expiry: string) => {
  const [month, year] = expiry.split('/').map(Number);
  return expiry.length === EXPIRY_LENGTH && new Date(2000 + year, month) <= new Date();
};

/** Formats the expiry field, inserting the slash after the month. */
export const handleChangeExpirationDate = (typed: string, previous: string) => {
  if (typed.includes('.') || typed.length > EXPIRY_LENGTH) return previous;
  return typed.length === 2 && previous.length === 1 ? `${typed}/` : typed;
};

export const paymentRules = (t: TFunction<'form-PaymentForm'>) => {
  const required = requiredText(t('error.required'));

  return z.object({
    billingName: required,
    cardNumber: required.refine(
      text => CARD_NUMBERS.some(form => form.test(withoutBlanks(text))),
      t('error.creditCardInvalid'),
    ),
    expirationDate: required
      .refine(text => !hasExpired(text), t('error.expirationDateExpired'))
      .refine(text => /^(0[1-9]|1[0-2])\/\d\d$/.test(text), t('error.expirationDateInvalid')),
    securityCode: required.regex(/^\d+$/, t('error.nan')),
    line1: required,
    line2: z.string(),
    city: required,
    state: required,
    postalCode: required,
  });
};

/** Name and address come from the card on file; number, expiry and CVV must always be re-entered. */
export const startingValues = (card?: AmwellPaymentMethod | null): PaymentValues => ({
  billingName: card?.billingName ?? '',
  cardNumber: '',
  expirationDate: '',
  securityCode: '',
  line1: card?.billingAddress?.line1 ?? '',
  line2: card?.billingAddress?.line2 ?? '',
  city: card?.billingAddress?.city ?? '',
  state: card?.billingAddress?.state || 'NY',
  postalCode: card?.billingAddress?.postalCode ?? '',
});

/** Whether the vendor holds the card that was entered, as far as it tells: of the number only the end. */
export const isCardOnFile = (entered: PaymentValues, onFile: AmwellPaymentMethod) => {
  const { last4Digits, expirationMonth, expirationYear } = onFile;
  const { billingName, line1, line2, city, state, postalCode } = startingValues(onFile);
  const expirationDate = `${String(expirationMonth).padStart(2, '0')}/${String(expirationYear).slice(-2)}`;
  const held: Partial<PaymentValues> = { billingName, expirationDate, line1, line2, city, state, postalCode };
  return (
    entered.cardNumber.endsWith(last4Digits) &&
    Object.entries(held).every(([field, value]) => entered[field as keyof PaymentValues] === value)
  );
};
