import { useMemo } from 'react';
import { newestFirst } from '../../formats';
import { useGraphQLQuery } from '../../queries';
import type { GetMedicationsQuery } from '../../queries/serviceLayer.generated';
import { MedicationType } from '../../schema/enumerations';
import { medicationsQuery } from './medications.serviceLayer';

export type Medication = NonNullable<NonNullable<GetMedicationsQuery['patient']>['medications']>[number];

export const sortByPrescribedDate = (medications?: Medication[] | null) =>
  medications ? newestFirst(medications, ({ datePrescribed }) => datePrescribed) : null;

/** `data` is always defined; `data.medications` shows whether the list has loaded. */
const useMedicationList = (medicationType: MedicationType, wanted: MedicationType = medicationType) => {
  const result = useGraphQLQuery(medicationsQuery, {
    variables: { medicationType },
    skip: wanted !== medicationType,
  });
  const patient = result.data?.patient;
  const data = useMemo(
    () => ({ patient: { __typename: 'Patient', medications: sortByPrescribedDate(patient?.medications) } }),
    [patient],
  );
  return { ...result, data };
};

type MedicationList = ReturnType<typeof useMedicationList>;
type ActiveList = { activeMedications: MedicationList };
type HistoricalList = { historicalMedications: MedicationList };

/** The medications of one type or, without a type, of both; newest first. */
export function useMedications(type: 'ACTIVE'): ActiveList;
export function useMedications(type: 'HISTORICAL'): HistoricalList;
export function useMedications(type?: 'DENIED'): ActiveList & HistoricalList;
export function useMedications(type?: MedicationType) {
  const activeMedications = useMedicationList(MedicationType.ACTIVE, type);
  const historicalMedications = useMedicationList(MedicationType.HISTORICAL, type);
  if (type === MedicationType.ACTIVE) return { activeMedications };
  if (type === MedicationType.HISTORICAL) return { historicalMedications };
  return { activeMedications, historicalMedications };
}
