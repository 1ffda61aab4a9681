import { DEFAULT_GEO_RADIUS, type SearchVariables } from './availabilitySearch';

/** The "ProviderFilter" params for the slots of the patient's own provider. */
export const SINGLE_PROVIDER_FILTER = { hideGeoRadius: false, hideGender: true, hideLanguages: true };

/** The only filters that apply to the slots of the patient's own provider. */
export const hasTimeFilters = ({ minStartTime, daysOfWeek, minStartDate }: SearchVariables) =>
  Boolean(minStartTime || daysOfWeek?.length || minStartDate);

export const hasProviderFilters = ({ gender, language }: SearchVariables, geoRadius: number) =>
  Boolean(gender || language) || geoRadius !== DEFAULT_GEO_RADIUS;
