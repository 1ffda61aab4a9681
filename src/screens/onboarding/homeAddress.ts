import {
  type AddressValues,
  type ChosenPlace,
  REQUIRED_ADDRESS_FIELDS,
} from '../../components/forms/addressRules';
import { AddressUse } from '../../core/schema/enumerations';

/** The address among a form's values. */
export const addressOf = ({ line1, line2, city, state, postalCode }: AddressValues) => ({
  line1,
  line2: line2 ?? '',
  city,
  state,
  postalCode,
});

export const homeAddressOf = (values: AddressValues) => ({ ...addressOf(values), use: AddressUse.HOME });

/** The chosen suggestion, which knows its position, unless the patient has edited the address since. */
export const uneditedPlace = (place: ChosenPlace | undefined, values: AddressValues) =>
  place && REQUIRED_ADDRESS_FIELDS.every(field => place[field] === values[field]) ? place : undefined;
