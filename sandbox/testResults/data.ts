/*
 * Creates the lab and imaging results of each sample patient. Samples are written as short tuples
 * of age, description and exceptions, and then expanded into full results with ids and dates. The
 * patient's `records` setting chooses between a long, a short and an empty history. The long one
 * mixes ordinary results with awkward ones: no date, no description, no provider, or a stored page
 * that is broken.
 */
import { subDays } from 'date-fns';
import type { Patient } from '../patients/data';
import { perWorld } from '../world';
import * as panels from './analytes';

/** A lab or an imaging result. The two kinds are numbered separately, so one id can name one of each. */
export interface TestResult {
  id: number;
  /**
   * Null for one sample of each kind, so a reader of results must cope with a missing title.
   */
  description: string | null;
  /** When it was released to the patient. */
  date: string | null;
  status: 'CLOSED' | 'NOTIFY' | 'REVIEW';
  /** One of the providers of `visits/providers.ts`. */
  providerId: number | null;
  patientNote?: string;
  isFromUrgentCare?: boolean;
  analytes?: panels.Analyte[];
  documentData?: string;
  /** The type of its stored page, if it has one. */
  page?: 'pdf' | 'png' | 'broken';
}

/**
 * The age is in days, and null stands for a result without a date. The last part overrides the
 * defaults that `numbered` sets.
 */
type Sample = [daysAgo: number | null, description: string | null, more?: Partial<TestResult>];

/**
 * Ids follow the position: with 7001 as the first id, the third sample is 7003. Inserting a sample
 * shifts the ids after it. `more` is spread last so that it can replace the defaults, even with
 * null, as the sample without a provider does.
 */
const numbered = (firstId: number, samples: Sample[]) =>
  samples.map(
    ([daysAgo, description, more], index): TestResult => ({
      id: firstId + index,
      description,
      date: daysAgo === null ? null : subDays(new Date(), daysAgo).toISOString(),
      status: 'CLOSED',
      providerId: 11,
      ...more,
    }),
  );

const lipidPanel: Partial<TestResult> = {
  analytes: panels.lipids,
  patientNote:
    'Your total cholesterol is a little high, but your LDL has come down nicely. Keep taking your medication every evening, and try to walk for half an hour on most days. We will repeat this test in six months. If you notice muscle pain or weakness before then, call the office.',
};

const chestXRay: Partial<TestResult> = {
  patientNote: 'Your lungs are clear. No follow-up is needed.',
  documentData:
    'EXAM: Chest, 2 views\nHISTORY: Cough for three weeks.\n\nFINDINGS: The lungs are clear. No pleural effusion or pneumothorax. The heart is normal in size.\n\nIMPRESSION: No acute disease of the heart or lungs.',
};

/**
 * Turned into pairs so that `manyLabs` can pick a panel by number.
 */
const routineLabs = Object.entries({
  'CBC with differential': panels.bloodCount,
  'Comprehensive metabolic panel': panels.metabolic,
  'TSH and free T4': panels.thyroid,
  'Hemoglobin A1c': panels.a1c,
  'Vitamin D, 25-hydroxy': panels.vitaminD,
});

const manyLabs: Sample[] = [
  [2, 'Lipid panel', lipidPanel],
  [
    4,
    'Annual wellness panel with complete blood count, metabolic panel, lipids and thyroid function',
    {
      status: 'REVIEW',
      providerId: 12,
      analytes: [...panels.bloodCount, ...panels.metabolic, ...panels.lipids, ...panels.thyroid],
    },
  ],
  [
    20,
    'Influenza A/B and COVID-19 swab',
    {
      status: 'NOTIFY',
      providerId: 14,
      isFromUrgentCare: true,
      analytes: panels.respiratorySwab,
      patientNote: 'All three tests were negative. Rest, drink plenty and come back if the fever returns.',
    },
  ],
  [27, 'Skin biopsy', { providerId: 13, page: 'pdf', patientNote: 'The mole was benign.' }],
  [33, 'Urine culture', { status: 'REVIEW' }],
  [41, 'Allergy panel', { page: 'broken' }],
  [48, null, { providerId: null, analytes: panels.vitaminD }],
  [null, 'Ferritin', { status: 'REVIEW' }],
  ...Array.from({ length: 30 }, (_, index): Sample => {
    // Cycles through the five panels, one result every 35 days from day 60 on. Index 7, for
    // example, takes panel 7 % 5 = 2, the thyroid one, at 60 + 245 = 305 days. Index 29 is the
    // oldest, at 1,075 days.
    const [description, analytes] = routineLabs[index % routineLabs.length];
    return [60 + index * 35, description, { analytes }];
  }),
];

/**
 * The three mammograms at the end are 365 days apart, which gives the same description several
 * times with different dates.
 */
const manyImages: Sample[] = [
  [3, 'X-ray, chest, 2 views', chestXRay],
  [12, 'Electrocardiogram', { providerId: 12, page: 'png', patientNote: 'A normal, regular rhythm.' }],
  [36, 'MRI, left knee', { status: 'REVIEW', page: 'pdf' }],
  [55, 'Ultrasound, abdomen', { status: 'REVIEW' }],
  [70, null],
  ...[200, 565, 930].map(
    (daysAgo): Sample => [
      daysAgo,
      'Screening mammogram',
      { documentData: 'IMPRESSION: Negative (BI-RADS 1).' },
    ],
  ),
];

/**
 * Functions, so that the dates count back from the time of the call and not from when the module
 * was loaded.
 */
const samples = {
  // Both kinds start at 7001, so 7001 is a lipid panel as a lab result and a chest X-ray as an
  // image. A lookup by id alone would mix them up; it needs the kind too.
  many: () => ({ lab: numbered(7001, manyLabs), imaging: numbered(7001, manyImages) }),
  few: () => ({
    lab: numbered(8001, [
      [
        9,
        'Hemoglobin A1c',
        { analytes: panels.a1c, patientNote: 'Slightly raised. Let’s recheck in spring.' },
      ],
      [130, 'TSH and free T4', { analytes: panels.thyroid }],
    ]),
    imaging: numbered(8101, [[45, 'X-ray, right ankle', { documentData: 'IMPRESSION: No fracture.' }]]),
  }),
  none: () => ({ lab: [], imaging: [] }),
};

export type ResultKind = 'lab' | 'imaging';

/**
 * The keys of `samples` must match the values that a patient's `records` can have, as the value is
 * used directly to pick the function.
 */
export const testResultsOf = perWorld<Record<ResultKind, TestResult[]>, Patient>(({ records }) =>
  samples[records](),
);
