import type { Resolvers } from '../capability';
import type { Patient } from '../patients/data';

const pharmacy = {
  pharmacyType: 'RETAIL',
  address: '2400 East Camelback Road',
  city: 'Phoenix',
  state: 'AZ',
  zip: '85016',
  phoneNumber: '6025550177',
};

const medications = [
  {
    medicationId: 5101,
    medicationEntryId: 'H5101',
    medicationName: 'lisinopril 10 mg tablet',
    medicationType: 'ACTIVE',
    datePrescribed: '2026-01-12',
    quantity: 90,
    quantityUnit: 'tablet',
    refillsAllowed: 3,
    status: 'PRESCRIBED',
    unstructuredSig: 'Take 1 tablet every day.',
    pharmacyFacility: { ...pharmacy, facilityId: 61, name: 'Camelback Pharmacy', ncpdpId: '0312345' },
  },
  {
    medicationId: 5102,
    medicationEntryId: 'H5102',
    medicationName: 'amoxicillin 500 mg capsule',
    medicationType: 'HISTORICAL',
    datePrescribed: '2025-02-03',
    quantity: 21,
    quantityUnit: 'capsule',
    status: 'COMPLETED',
    unstructuredSig: 'Take 1 capsule three times a day for 7 days.',
  },
];

export const serviceLayer = {
  Patient: {
    medications: ({ records }: Patient, { medicationType }: { medicationType?: string }) =>
      records === 'none'
        ? []
        : medications.filter(medication => !medicationType || medication.medicationType === medicationType),
    preferredPharmacies: ({ records }: Patient) =>
      records === 'none'
        ? []
        : [{ ...pharmacy, clinicalProviderName: 'Camelback Pharmacy', clinicalProviderId: 61 }],
  },
} satisfies Resolvers;
