import type { Medication } from './useMedications';

export const MedicationsStackRoutes = {
  MedicationList: 'MedicationList',
  MedicationDetails: 'MedicationDetails',
} as const;

export type MedicationsRouteParams = {
  MedicationList: { headerTitle: string };
  MedicationDetails: { medication: Medication };
};
