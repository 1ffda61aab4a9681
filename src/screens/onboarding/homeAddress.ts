import {
  type AddressValues,
  type ChosenPlace,
  REQUIRED_ADDRESS_FIELDS,
} from '#/components/forms/addressRules';
import { AddressUse } from '#/core/schema/enumerations';

/** Picks the address fields from a form's values. */
export const addressOf = ({ line1, line2, city, state, postalCode }: AddressValues) => ({
  line1,
  line2: line2 ?? '',
  city,
  state,
  postalCode,
});

export const homeAddressOf = (values: AddressValues) => ({ ...addressOf(values), use: AddressUse.HOME });

/** The selected suggestion with its position, unless the patient has edited the address since. */
export const uneditedPlace = (place: ChosenPlace | undefined, values: AddressValues) =>
  place && REQUIRED_ADDRESS_FIELDS.every(field => place[field] === values[field]) ? place : undefined;
