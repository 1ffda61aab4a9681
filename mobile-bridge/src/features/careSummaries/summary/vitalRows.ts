import type { DrawingComponent } from '../../../pictures';
import type { Encounter } from './encounter.serviceLayer';
import { SvgAssets } from './SvgAssets';

/** A number and its unit. */
type Measure = [value: string, unit?: string];

const cmToFeet = (centimetres: number) => {
  const inches = Math.round(centimetres / 2.54);
  return { feet: Math.floor(inches / 12), inches: inches % 12 };
};

const gramToPound = (grams: number) => (grams / 453.592).toFixed(2);

/** A non-numeric value is shown as is, without a unit that may be wrong. */
const converted = (value: string, convert: (number: number) => Measure[]): Measure[] =>
  Number.isNaN(Number(value)) ? [[value]] : convert(Number(value));

const height = (centimetres: number): Measure[] => {
  const { feet, inches } = cmToFeet(centimetres);
  return [
    [String(feet), 'ft'],
    [String(inches), 'in'],
  ];
};

/** The recorded vitals, in display order. */
export const vitalRows = (vitals: Encounter['vitals']) => {
  const read = (key: string, element: string) =>
    vitals
      ?.find(group => group.key === key)
      ?.readings?.[0]?.find(({ clinicalElementId }) => clinicalElementId === `VITALS.${element}`)?.value ??
    '';
  const systolic = read('BLOODPRESSURE', 'BLOODPRESSURE.SYSTOLIC');
  const row = (
    label: string,
    icon: DrawingComponent,
    value: string,
    measures: (value: string) => Measure[],
  ) => (value ? [{ label, icon, measures: measures(value) }] : []);

  return [
    ...row('Height', SvgAssets.HeightIcon, read('HEIGHT', 'HEIGHT'), value => converted(value, height)),
    ...row('Weight', SvgAssets.WeightIcon, read('WEIGHT', 'WEIGHT'), value =>
      converted(value, grams => [[gramToPound(grams), 'lbs']]),
    ),
    ...row('BMI', SvgAssets.BmiIcon, read('BMI', 'BMI'), value => [[value, 'Kg/m2']]),
    ...row(
      'Blood Pressure',
      SvgAssets.BloodPressureIcon,
      systolic && read('BLOODPRESSURE', 'BLOODPRESSURE.DIASTOLIC'),
      diastolic => [[`${systolic}/${diastolic}`, 'mmHg']],
    ),
    ...row('Pulse', SvgAssets.PulseIcon, read('PULSE', 'PULSE.RATE'), value => [[value, 'bpm']]),
    ...row('O2 saturation', SvgAssets.O2Icon, read('O2SATURATION', 'O2SATURATION'), value => [[value, '%']]),
    ...row('Temperature', SvgAssets.TemperatureIcon, read('TEMPERATURE', 'TEMPERATURE'), value => [
      [value, 'F°'],
    ]),
    ...row(
      'Respiration Rate',
      SvgAssets.RespirationRate,
      read('RESPIRATIONRATE', 'RESPIRATIONRATE'),
      value => [[value]],
    ),
  ];
};
