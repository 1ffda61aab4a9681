/*
 * Sorts a patient into one type by the brands in the attribution data. Data missing at any level
 * counts as no brands, so every check is false and the type is newPatient, even while a query is
 * still loading.
 */
import { Brand } from '../schema/enumerations';
import type { PatientAttributionDataQuery } from './serviceLayer.generated';

type Attribution = PatientAttributionDataQuery | undefined;
type Brands = readonly Brand[] | null | undefined;

export type PatientType = 'newPatient' | 'orioleAndKestrel' | 'oriole' | 'kestrel' | 'wren';

const brandsOf = (data: Attribution) => data?.patient?.attributionData?.brands;

export const hasOriole = (brands: Brands) => Boolean(brands?.includes(Brand.ORIOLE));
export const hasKestrel = (brands: Brands) => Boolean(brands?.includes(Brand.KESTREL_HEALTH));
export const hasWren = (brands: Brands) => Boolean(brands?.includes(Brand.WREN_MEDICAL));

export const isOrioleAndKestrelPatient = (data: Attribution) =>
  hasOriole(brandsOf(data)) && hasKestrel(brandsOf(data));
export const isOrioleOnlyPatient = (data: Attribution) =>
  hasOriole(brandsOf(data)) && !hasKestrel(brandsOf(data));
export const isKestrelOnlyPatient = (data: Attribution) =>
  hasKestrel(brandsOf(data)) && !hasOriole(brandsOf(data));
export const isWrenPatient = (data: Attribution) => hasWren(brandsOf(data));

/**
 * Wren gives way to the other two: WREN_MEDICAL with ORIOLE gives 'oriole', although isWrenPatient
 * is true as well. The first three checks exclude one another, so only the Wren check has to come
 * last.
 */
export const determinePatientTypeFromBrands = (data: Attribution): PatientType => {
  if (isOrioleAndKestrelPatient(data)) return 'orioleAndKestrel';
  if (isOrioleOnlyPatient(data)) return 'oriole';
  if (isKestrelOnlyPatient(data)) return 'kestrel';
  return isWrenPatient(data) ? 'wren' : 'newPatient';
};
