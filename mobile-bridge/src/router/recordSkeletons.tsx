import type { ComponentType } from 'react';
import type { Features } from '../contract';
import { BillsAndPaymentLoading } from '../features/billsAndPayment/overview/BillsAndPaymentLoading';
import { LoadingMedicationsList } from '../features/medications/list/LoadingMedicationsList';
import { ProfileLoading } from '../features/profile/ProfileLoading';
import { ListLoading, RowsLoading } from '../panels';

const Rows = () => <RowsLoading testID="feature-loading" />;

/**
 * The skeleton that each health record screen shows while its data load. It already shows while the screen's chunk
 * loads, so that the patient sees only one.
 */
export const recordSkeletons: Partial<Record<Features, ComponentType>> = {
  billsAndPayment: BillsAndPaymentLoading,
  careSummaries: Rows,
  documents: Rows,
  immunization: Rows,
  insurance: ListLoading,
  medications: LoadingMedicationsList,
  profile: ProfileLoading,
  testResults: Rows,
};
