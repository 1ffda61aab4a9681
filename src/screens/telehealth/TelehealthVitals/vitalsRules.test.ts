/*
 * Pins down which errors typed vitals cause at a given age, and what goes back to the vendor when
 * stored vitals are submitted unchanged.
 */
import { initialValuesOf, VITAL_NAMES, type VitalsValues, vitalError, vitalsUpdateOf } from './vitalsRules';

const empty = initialValuesOf({});

// Broken rules are listed in the order of `VITAL_NAMES`. A single space counts as typed, so it
// fails as not a number rather than as missing.
test.each<[number, Partial<VitalsValues>, string[]]>([
  [19, {}, []],
  [18, {}, ['weightRequired', 'heightMajorRequired', 'heightMinorRequired']],
  [18, { weight: '0', heightMajor: '9', heightMinor: '0' }, []],
  [
    40,
    { weight: '1500.1', heightMajor: '10', heightMinor: '12' },
    ['weightMax', 'heightMajorMax', 'heightMinorMax'],
  ],
  [40, { weight: '-1', temperature: '98,6' }, ['weightMin', 'nan']],
  [40, { weight: ' ', temperature: '98.6' }, ['nan']],
  [40, { systolic: '120', diastolic: '80' }, []],
  [40, { systolic: '120', diastolic: '120' }, ['diastolicWithSystolic']],
  [40, { diastolic: '80' }, ['diastolicWithSystolic']],
  [40, { systolic: '120', diastolic: '300' }, ['diastolicMax']],
])('at age %i, %j fails %j', (age, typed, broken) => {
  const errors = VITAL_NAMES.flatMap(name => vitalError(name, { ...empty, ...typed }, age) ?? []);
  expect(errors).toEqual(broken.map(rule => `error.${rule}`));
});

// 150.25 becomes 150.3 through rounding to one decimal. In the last row the minor parts are
// dropped, as their major parts are missing.
test.each([
  [{ weightMajor: 150, weightMinor: '0.5', heightMajor: 5, heightMinor: 0 }, ['150.5', '5', '0']],
  [{ weightMajor: '150' }, ['150.0', '', '']],
  [{ weightMajor: 150.25 }, ['150.3', '', '']],
  [{ weightMinor: 0.5, heightMinor: 4 }, ['', '', '']],
])('stored vitals %j are sent back as %j', (stored, sent) => {
  expect(vitalsUpdateOf(initialValuesOf(stored))).toEqual([...sent, '', '', '']);
});
