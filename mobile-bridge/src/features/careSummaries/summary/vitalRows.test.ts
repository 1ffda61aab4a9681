import { vitalRows } from './vitalRows';

test.each<[string, Record<string, string>, string | undefined]>([
  ['HEIGHT', { HEIGHT: '170' }, '5 ft 7 in'],
  ['HEIGHT', { HEIGHT: '152.4' }, '5 ft 0 in'],
  ['HEIGHT', { HEIGHT: '182.6' }, '6 ft 0 in'],
  ['HEIGHT', { HEIGHT: 'refused' }, 'refused'],
  ['WEIGHT', { WEIGHT: '70000' }, '154.32 lbs'],
  ['BLOODPRESSURE', { 'BLOODPRESSURE.DIASTOLIC': '80', 'BLOODPRESSURE.SYSTOLIC': '120' }, '120/80 mmHg'],
  ['BLOODPRESSURE', { 'BLOODPRESSURE.SYSTOLIC': '120' }, undefined],
  ['BLOODPRESSURE', { 'BLOODPRESSURE.DIASTOLIC': '80' }, undefined],
])('%s %j is formatted as %s', (key, values, shown) => {
  const readings = Object.entries(values).map(([id, value]) => ({
    clinicalElementId: `VITALS.${id}`,
    value,
  }));
  expect(
    vitalRows([{ key, readings: [readings] }])[0]
      ?.measures.flat()
      .join(' '),
  ).toBe(shown);
});
