/*
 * Holds the limits, validation and conversions for the vitals form, which keeps its values as
 * typed strings. Stored vitals come in through `initialValuesOf`, are checked by `vitalError` and
 * leave through `vitalsUpdateOf`.
 */
import type { AmwellVitals, AmwellVitalsUpdate } from '@wren/device';

/**
 * Inclusive limits. The key order also sets `VITAL_NAMES`.
 */
const MAXIMUM = {
  weight: 1500,
  heightMajor: 9,
  heightMinor: 11,
  temperature: 120,
  systolic: 250,
  diastolic: 250,
};

export type VitalName = keyof typeof MAXIMUM;
/** As typed; the empty string means no value. */
export type VitalsValues = Record<VitalName, string>;

export const VITAL_NAMES = Object.keys(MAXIMUM) as VitalName[];

export const isMinor = (age: number) => age <= 18;

/**
 * The pattern is needed because `Number(' ')` is 0. It accepts '.5' and '5.' but turns '98,6' and
 * '1e3' into NaN.
 */
const numberOf = (text: string) => (/^\s*[+-]?(\d+\.?\d*|\.\d+)\s*$/.test(text) ? Number(text) : Number.NaN);

/** The key of a field's first validation error. */
export const vitalError = (name: VitalName, values: VitalsValues, age: number) => {
  if (values[name] === '') {
    const isBodySize = name === 'weight' || name === 'heightMajor' || name === 'heightMinor';
    return isBodySize && isMinor(age) ? (`error.${name}Required` as const) : undefined;
  }
  const value = numberOf(values[name]);
  if (Number.isNaN(value)) return 'error.nan';
  if (value < 0) return `error.${name}Min` as const;
  if (value > MAXIMUM[name]) return `error.${name}Max` as const;
  // Negated so that NaN fails too: 80 with an empty systolic is an error, as is 120 over 120.
  if (name === 'diastolic' && !(value < numberOf(values.systolic))) return 'error.diastolicWithSystolic';
};

/** Weight and height are prefilled from the stored values; the rest must be entered again. */
export const initialValuesOf = ({
  weightMajor,
  weightMinor,
  heightMajor,
  heightMinor,
}: AmwellVitals): VitalsValues => ({
  weight: weightMajor ? String(Number(weightMajor) + Number(weightMinor || 0)) : '',
  heightMajor: heightMajor ? String(heightMajor) : '',
  heightMinor: heightMajor ? String(heightMinor ?? '') : '',
  temperature: '',
  systolic: '',
  diastolic: '',
});

/**
 * The vendor gets the values by position, so the order matters. An empty weight stays empty
 * instead of becoming '0.0'.
 */
export const vitalsUpdateOf = (values: VitalsValues): AmwellVitalsUpdate => [
  values.weight && Number(values.weight).toFixed(1),
  values.heightMajor,
  values.heightMinor,
  values.temperature,
  values.systolic,
  values.diastolic,
];
