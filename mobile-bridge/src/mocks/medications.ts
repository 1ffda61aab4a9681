import type {
  GetMedicationsQuery,
  GetPharmacyDefaultQuery,
  GetPharmacyDetailQuery,
} from '../queries/serviceLayer.generated';

type Medication = NonNullable<NonNullable<GetMedicationsQuery['patient']>['medications']>[number];

/** Adds `__typename`, which responses have but the generated types omit. */
const typed = <Fields extends object>(__typename: string, fields: Fields) => ({ __typename, ...fields });

/** Missing fields are null, as in real records. */
const medication = (known: Partial<Medication> & Pick<Medication, 'medicationId' | 'medicationName'>) =>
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
      }),
    ],
  }),
};

const pharmacy = typed('PreferredPharmacy', {
  pharmacyType: 'RETAIL',
  address: '4515 North 32nd Street',
  state: 'AZ',
  city: 'Paradise Valley Village',
  zip: '85018',
  phoneNumber: '6025550188',
  clinicalProviderName: 'Desert Bloom Community Pharmacy and Home Care #1204',
  clinicalProviderId: 12040,
});

export const DEFAULT_USE_PHARMACY_RESPONSE: GetPharmacyDetailQuery = {
  patient: typed('Patient', { preferredPharmacies: [pharmacy] }),
};

export const DEFAULT_USE_DEFAULT_PHARMACY_RESPONSE: GetPharmacyDefaultQuery = {
  patient: typed('Patient', { defaultPharmacy: pharmacy }),
};
