/*
 * Builds sample encounters whose content depends only on their index, apart from a running id.
 * encountersOf turns a patient's records setting into a list length and calls sampleEncounter for
 * each index, which picks its orders, diagnoses and vitals from the constants by modulo. Shifting
 * an entry in those constants therefore changes many encounters at once.
 */
import { dayBefore } from '../days';
import type { Patient } from '../patients/data';
import { perWorld } from '../world';

/**
 * Puts the parts into one inner reading, so that a blood pressure keeps
 * VITALS.BLOODPRESSURE.SYSTOLIC and VITALS.BLOODPRESSURE.DIASTOLIC together. Numbers become
 * strings.
 */
const vital = (key: string, values: Record<string, string | number>) => ({
  key,
  readings: [
    Object.entries(values).map(([part, value]) => ({
      clinicalElementId: `VITALS.${key}${part}`,
      value: String(value),
    })),
  ],
});

/**
 * Height, weight and BMI must change together, as the BMI repeats the other two in metres and
 * kilograms. At index 2 the weight is 70300 and the BMI is 70.3 / 2.89, which gives "24.3".
 */
const vitalsAt = (at: number) => [
  vital('BLOODPRESSURE', { '.SYSTOLIC': 128 + at, '.DIASTOLIC': 78 + (at % 7) }),
  vital('HEIGHT', { '': 170 }),
  vital('WEIGHT', { '': 70_000 + at * 150 }),
  vital('BMI', { '': ((70 + at * 0.15) / 1.7 ** 2).toFixed(1) }),
  vital('PULSE', { '.RATE': 68 + at }),
  vital('O2SATURATION', { '': 98 }),
  vital('TEMPERATURE', { '': 98.4 }),
  vital('RESPIRATIONRATE', { '': 14 }),
];

const ORDERS = [
  { orderType: 'Prescription', description: 'Lisinopril 10 mg tablet', quantityValue: '90 tablets' },
  { orderType: 'Prescription', description: 'Metformin ER 500 mg tablet', quantityValue: '180 tablets' },
  { orderType: 'Consult', description: 'CARDIOLOGY REFERRAL' },
  { orderType: 'Lab', description: 'Hemoglobin A1c', performingFacilityName: 'Wren Medical Laboratory' },
  { orderType: 'Imaging', description: 'Chest X-ray, 2 views', performingFacilityName: 'Valley Imaging' },
  { orderType: 'Procedure', description: 'Electrocardiogram, 12 leads' },
  {
    orderType: 'Surgery',
    description: 'Cataract removal, left eye',
    performingFacilityName: 'Desert Eye Center',
  },
  { orderType: 'PatientInfo', description: 'Leaflet on blood pressure' },
].map((order, at) => ({ orderId: at + 1, ...order }));

const DIAGNOSES = [
  'Essential hypertension',
  'Type 2 diabetes mellitus without complications',
  'Seasonal allergies',
];
const VISIT_NAMES = ['ANNUAL PHYSICAL', 'Virtual Follow-Up', 'Sick visit', 'Medication review'];

const INSTRUCTIONS =
  '<p>Your blood pressure is <b>closer to its goal</b>. Until we meet again:</p><ul><li>Take lisinopril every morning.</li><li>Walk for 30 minutes on five days a week.</li></ul>';

/**
 * Shared by all patients and worlds in the process, so ids are unique but depend on the order in
 * which encounters are built. The first is 620001.
 */
let lastId = 620_000;

/**
 * Index 1 gives two diagnoses and the orders at positions 0, 2, 4 and 6. Index 0 gets all eight
 * orders, and from index 7 on only the first remains.
 */
const sampleEncounter = (at: number) => {
  // Has to select the same indexes as the virtual entry of VISIT_NAMES, the second of four. Such a
  // visit has no vitals.
  const isVirtual = at % 4 === 1;
  return {
    encounterId: ++lastId,
    date: dayBefore(12 + at * 33),
    encounterType: at % 4 === 3 ? 'ORDERSONLY' : 'VISIT',
    encounterVisitName: VISIT_NAMES[at % 4],
    departmentId: 301,
    providerId: [11, 12, 13][at % 3],
    patientGoals: at % 3 === 2 ? null : { patientInstructions: INSTRUCTIONS },
    diagnoses: DIAGNOSES.slice(0, 3 - (at % 3)).map((description, index) => ({
      diagnosisId: index + 1,
      description,
    })),
    orders: [{ diagnosis: DIAGNOSES[0], orders: ORDERS.filter((_, index) => index % (at + 1) === 0) }],
    vitals: isVirtual ? [] : vitalsAt(at),
  };
};

export type Encounter = ReturnType<typeof sampleEncounter>;

const COUNT = { many: 20, few: 2, none: 0 };

export const encountersOf = perWorld(({ records }: Patient) =>
  Array.from({ length: COUNT[records] }, (_, at) => sampleEncounter(at)),
);
