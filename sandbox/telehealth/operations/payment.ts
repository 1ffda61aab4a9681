/*
 * Keeps the patient's card and insurance subscription. Input is checked in full before it replaces
 * what the account holds, so a refused update changes nothing. Expiry is added whenever a card is
 * read, and the visit operations use the same `paymentMethodOf` to decide whether a patient can
 * pay.
 */
import type { Account } from '../account';
import { type AmwellInsuranceData, type Handlers, type PaymentOperations, refuse } from '../contract';
import { declinedCard, plans, relationships } from '../samples/payment';

/** By the number's first digit. */
const CARD_TYPES: Record<string, string> = {
  2: 'Mastercard',
  3: 'American Express',
  4: 'Visa',
  5: 'Mastercard',
  6: 'Discover',
};

/**
 * Leaves out a plan's other fields, such as the cost and refusal that `buildVisit` uses, so that
 * they don't reach the app.
 */
const healthPlans = plans.map(({ name, qualifier, usesSuffix }) => ({ name, qualifier, usesSuffix }));

/**
 * Card months count from 1 and `Date` months from 0, so this is the first day of the following
 * month. A card for 3/2023 is valid until the end of March and expired from 1 April 2023.
 */
const withExpiry = (card: NonNullable<Account['card']>) => ({
  ...card,
  isExpired: new Date(card.expirationYear, card.expirationMonth) <= new Date(),
});

export const paymentMethodOf = ({ card }: Account) => (card ? withExpiry(card) : null);

const invalidInsurance = () => refuse('INVALID_SUBSCRIPTION', 'The insurance details aren’t valid.');

/**
 * Used when the patient isn't the primary subscriber. The birth date is returned as milliseconds
 * in a string, as in `getConsumer`.
 */
const otherSubscriber = ({ firstName, lastName, relationship, year, month, day }: AmwellInsuranceData) => {
  // A day that the month doesn't have, such as 31 February, can't come back from `getUTCDate` as
  // 31, so the comparison below refuses it.
  const born = new Date(`${year}-${month}-${day}T00:00:00Z`);
  if (!firstName || !lastName || !relationships.includes(relationship) || born.getUTCDate() !== Number(day))
    invalidInsurance();
  return {
    relationship: { displayName: relationship },
    primarySubscriberFirstName: firstName,
    primarySubscriberLastName: lastName,
    primarySubscriberDateOfBirth: String(born.getTime()),
  };
};

export const paymentOperations: Handlers<PaymentOperations> = {
  getPaymentMethod: ({ account }) => paymentMethodOf(account),
  updatePaymentMethod: ({ account }, given) => {
    const { billingName, cardNumber, expirationDate, securityCode, line1, line2, city, state, postalCode } =
      given;
    // "09/27" becomes 9 and 27, and so the year 2027. Malformed input may give NaN here, but is
    // refused below before anything is stored.
    const [month, year] = expirationDate.split('/').map(Number);
    const card = {
      cardType: CARD_TYPES[cardNumber[0]],
      last4Digits: cardNumber.slice(-4),
      expirationMonth: month,
      expirationYear: 2000 + year,
      billingName,
      billingAddress: { line1, line2, city, state, postalCode },
    };
    // The first digit and 12 to 18 more make 13 to 19 digits. The security code is checked but not
    // kept.
    const isWellFormed =
      /^[2-6]\d{12,18}$/.test(cardNumber) &&
      /^(0[1-9]|1[0-2])\/\d\d$/.test(expirationDate) &&
      /^\d{3,4}$/.test(securityCode);
    if (!isWellFormed || withExpiry(card).isExpired) refuse('INVALID_CARD', 'The card isn’t valid.');
    if (cardNumber === declinedCard) refuse('CARD_DECLINED', 'The card was declined.');
    account.card = card;
    return withExpiry(card);
  },
  getHealthPlans: () => healthPlans,
  getSubscriberRelationships: () => relationships.map(displayName => ({ displayName })),
  getInsuranceSubscription: ({ account }) => account.subscription ?? null,
  updateInsuranceSubscription: ({ account }, data) => {
    const { insuranceProvider, subscriberId, subscriberSuffix, isPrimarySubscriber } = data;
    const healthPlan = healthPlans.find(({ qualifier }) => qualifier === insuranceProvider);
    // A suffix is required just for the plans that use one.
    if (!healthPlan || !subscriberId || (healthPlan.usesSuffix && !subscriberSuffix)) invalidInsurance();
    // Replaces the whole subscription. `otherSubscriber` can still refuse while the object is
    // being built, in which case the earlier one stays.
    account.subscription = {
      healthPlan,
      subscriberId,
      subscriberSuffix,
      ...(isPrimarySubscriber === 'NO' ? otherSubscriber(data) : { relationship: { displayName: 'Self' } }),
    };
  },
  deleteInsuranceSubscription: ({ account }) => {
    account.subscription = undefined;
  },
};
