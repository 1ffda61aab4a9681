/*
 * Turns short samples into the medications that a patient's queries return. The patient's
 * `records` picks the list, and `medicationOf` expands each sample into the full set of fields.
 * What a sample leaves out stays undefined, so the lists also show how an app copes with gaps.
 */
import { dayBefore } from '../days';
import type { Patient } from '../patients/data';
import { perWorld } from '../world';
import { pharmacyNamed } from './pharmacies';

/**
 * Only the name is required; 'Vitamin D3' has nothing else.
 */
interface Sample {
  name: string;
  daysAgo?: number;
  /**
   * The unit may be missing: `[90]` gives a quantity of 90 and no unit.
   */
  amount?: [quantity: number, unit?: string];
  /**
   * Zero means that no refills are allowed, while a missing value says nothing about them.
   */
  refills?: number;
  sig?: string;
  /**
   * Either HTML or plain text, as the notes on atorvastatin and metformin show, so whatever
   * displays it has to handle both.
   */
  note?: string;
  /**
   * A name, which `medicationOf` exchanges for the pharmacy itself.
   */
  pharmacy?: string;
  hasEnded?: boolean;
}

/**
 * A medication's id comes from its position here, so an entry inserted in the middle shifts the
 * ids of those after it. Append new ones to keep the others stable.
 */
const many: Sample[] = [
  {
    name: 'lisinopril 10 mg tablet',
    daysAgo: 75,
    amount: [90, 'tablet'],
    refills: 3,
    sig: 'Take 1 tablet every day.',
    pharmacy: 'Camelback Pharmacy',
  },
  {
    name: 'atorvastatin 20 mg tablet',
    daysAgo: 6,
    amount: [30, 'tablet'],
    refills: 5,
    sig: 'Take 1 tablet every day at bedtime.',
    note: '<p>Take it <b>in the evening</b> &amp; avoid grapefruit juice.</p><p>Call us if you notice:</p><ul><li>muscle pain or weakness</li><li>dark urine</li></ul>',
    pharmacy: 'CVS/pharmacy #452',
  },
  { name: 'Vitamin D3' },
  {
    name: 'albuterol sulfate HFA 90 mcg/actuation aerosol inhaler with dose counter',
    daysAgo: 20,
    amount: [1, 'inhaler'],
    refills: 0,
    sig: 'Inhale 2 puffs every 4 to 6 hours as needed for wheezing or shortness of breath. Do not take more than 12 puffs in 24 hours.',
    pharmacy: 'Walgreens Drug Store #3177',
  },
  {
    name: 'metformin ER 500 mg tablet',
    daysAgo: 140,
    amount: [180, 'tablet(s)'],
    refills: 1,
    sig: 'Take 1 tablet twice a day with meals.',
    note: 'Swallow the tablets whole.',
    pharmacy: 'Roadrunner Mail Order Pharmacy',
  },
  {
    name: 'levothyroxine 75 mcg tablet',
    daysAgo: 210,
    amount: [90],
    refills: 2,
    sig: 'Take 1 tablet every morning on an empty stomach.',
    pharmacy: 'Camelback Pharmacy',
  },
  { name: 'aspirin 81 mg tablet', daysAgo: 400, sig: 'Take 1 tablet every day.' },
  { name: 'melatonin', sig: 'Take 3 mg at bedtime as needed.' },
  {
    name: 'amoxicillin 500 mg capsule',
    daysAgo: 320,
    amount: [21, 'capsule'],
    sig: 'Take 1 capsule three times a day for 7 days.',
    hasEnded: true,
  },
  {
    name: 'benzonatate 100 mg capsule',
    daysAgo: 20,
    amount: [15, 'capsule'],
    sig: 'Take 1 capsule three times a day as needed for cough.',
    note: '<p>Do <u>not</u> chew the capsules.</p>',
    pharmacy: 'Walgreens Drug Store #3177',
    hasEnded: true,
  },
  {
    name: 'simvastatin 10 mg tablet',
    daysAgo: 700,
    amount: [90, 'tablet'],
    pharmacy: 'RITE AID #102',
    hasEnded: true,
  },
  { name: 'hydrocortisone 2.5 % topical cream', hasEnded: true },
];

const few: Sample[] = [
  {
    name: 'cetirizine 10 mg tablet',
    daysAgo: 30,
    amount: [30, 'tablet'],
    refills: 2,
    sig: 'Take 1 tablet every day.',
    pharmacy: 'CVS/pharmacy #7078',
  },
  {
    name: 'naproxen 500 mg tablet',
    daysAgo: 45,
    amount: [14, 'tablet'],
    sig: 'Take 1 tablet twice a day with food for 7 days.',
    hasEnded: true,
  },
];

/**
 * `hasEnded` decides both the type and the status, so the two always agree: 'HISTORICAL' with
 * 'COMPLETED', or 'ACTIVE' with 'PRESCRIBED'. A sample's `daysAgo` has to be at least 1, since
 * `&&` would pass a 0 on in place of a date.
 */
const medicationOf = (sample: Sample, medicationId: number) => ({
  medicationId,
  medicationEntryId: `H${medicationId}`,
  medicationName: sample.name,
  medicationType: sample.hasEnded ? 'HISTORICAL' : 'ACTIVE',
  status: sample.hasEnded ? 'COMPLETED' : 'PRESCRIBED',
  datePrescribed: sample.daysAgo && dayBefore(sample.daysAgo),
  quantity: sample.amount?.[0],
  quantityUnit: sample.amount?.[1],
  refillsAllowed: sample.refills,
  unstructuredSig: sample.sig,
  patientNote: sample.note,
  pharmacyFacility: sample.pharmacy && pharmacyNamed(sample.pharmacy),
});

/**
 * Ids count up from 5101 for `many` and from 5201 for `few`. Atorvastatin, second in `many`, has
 * the id 5102 and the entry id 'H5102'.
 */
export const medicationsOf = perWorld(({ records }: Patient) =>
  ({ many, few, none: [] })[records].map((sample, index) =>
    medicationOf(sample, (records === 'many' ? 5101 : 5201) + index),
  ),
);
