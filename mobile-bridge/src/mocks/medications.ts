import type { GetMedicationsQuery } from '../queries/serviceLayer.generated';
import { typed } from './typed';

type Medication = NonNullable<NonNullable<GetMedicationsQuery['patient']>['medications']>[number];

/** The service's fields that no query selects yet. */
const unselected = {
  encounterId: null,
  enteredBy: 'ATHENA',
  futureSubmitDate: null,
  isRenewable: false,
  isStructuredSig: false,
  ndcOptions: null,
  orderingMode: null,
  organClass: null,
  pharmacyName: null,
  pharmacyNcpdpId: null,
  prescribedBy: null,
  route: null,
  rxNorm: null,
  stopDate: null,
  stopReason: null,
  therapeuticClass: null,
};

type Known = Partial<Medication & Record<keyof typeof unselected, unknown>>;

/** Missing fields are null, as in real records. */
const medication = (known: Known & Pick<Medication, 'medicationId' | 'medicationName'>) =>
  typed('Medication', {
    datePrescribed: null,
    medicationType: 'ACTIVE' as const,
    medicationEntryId: `H${known.medicationId}`,
    patientNote: null,
    quantity: null,
    quantityUnit: null,
    refillsAllowed: null,
    status: null,
    unstructuredSig: null,
    structuredSig: null,
    pharmacyFacility: null,
    ...unselected,
    ...known,
  });

export const DEFAULT_USE_MEDICATIONS_ACTIVE_RESPONSE: GetMedicationsQuery = {
  patient: typed('Patient', {
    medications: [
      medication({
        medicationId: 9001,
        medicationName: 'atorvastatin 20 mg tablet',
        datePrescribed: '2026-02-18',
        patientNote: '<p>Take it in the evening.</p>',
        quantity: 90,
        quantityUnit: 'tablet',
        refillsAllowed: 3,
        status: 'PRESCRIBED',
        enteredBy: 'Amara Okafor, MD',
        isStructuredSig: true,
        unstructuredSig: 'Take 1 tablet every day by oral route at bedtime.',
        structuredSig: { dosageQuantityUnit: 'tablet(s)', dosageQuantityValue: '1' },
        pharmacyFacility: {
          address: '1201 South Mill Avenue',
          city: 'Tempe',
          facilityId: 77,
          name: 'Mill Avenue Pharmacy',
          ncpdpId: '0398765',
          pharmacyType: 'RETAIL',
          phoneNumber: '(480) 555-0164',
          state: 'AZ',
          zip: '85281',
        },
      }),
      medication({
        medicationId: 9002,
        medicationName: 'metformin 500 mg tablet',
        datePrescribed: '2025-11-04',
        quantity: 180,
        quantityUnit: 'tablet',
        refillsAllowed: 1,
        unstructuredSig: 'Take 1 tablet twice a day with meals.',
        structuredSig: { dosageQuantityUnit: 'tablet(s)', dosageQuantityValue: null },
      }),
      medication({
        medicationId: 9003,
        medicationName: 'albuterol sulfate HFA 90 mcg/actuation aerosol inhaler',
        datePrescribed: '2025-09-30',
        patientNote: 'Rinse your mouth afterwards.',
        unstructuredSig: 'Inhale 2 puffs every 4 hours as needed.',
        structuredSig: { dosageQuantityUnit: null, dosageQuantityValue: null },
      }),
      medication({ medicationId: 9004, medicationName: 'Vitamin D3', unstructuredSig: '1' }),
      medication({ medicationId: 9005, medicationName: 'ibuprofen 200 mg tablet' }),
      medication({
        medicationId: 9006,
        medicationName: 'levothyroxine 75 mcg tablet',
        datePrescribed: '2024-06-11',
        quantity: 30,
        quantityUnit: 'tablet',
        refillsAllowed: 0,
      }),
      medication({ medicationId: 9007, medicationName: 'fish oil', datePrescribed: '2023-01-20' }),
    ],
  }),
};

export const DEFAULT_USE_MEDICATIONS_HISTORICAL_RESPONSE: GetMedicationsQuery = {
  patient: typed('Patient', {
    medications: [
      medication({
        medicationId: 9008,
        medicationName: 'amoxicillin 500 mg capsule',
        medicationType: 'HISTORICAL',
        datePrescribed: '2024-03-05',
        quantity: 21,
        quantityUnit: 'capsule',
        unstructuredSig: 'Take 1 capsule every 8 hours for 7 days.',
        stopDate: '2024-03-12',
        stopReason: 'Course completed',
      }),
      medication({
        medicationId: 9009,
        medicationName: 'prednisone 10 mg tablet',
        medicationType: 'HISTORICAL',
        datePrescribed: '2023-10-16',
        unstructuredSig: '2',
      }),
      medication({
        medicationId: 9010,
        medicationName: 'cetirizine 10 mg tablet',
        medicationType: 'HISTORICAL',
      }),
    ],
  }),
};

export const EMPTY_USE_MEDICATIONS_RESPONSE: GetMedicationsQuery = {
  patient: typed('Patient', { medications: [] }),
};
