import type { ComponentType } from 'react';
import type { Features } from '../contract';
import { BillsAndPaymentLoading } from '../features/billsAndPayment/overview/BillsAndPaymentLoading';
import { LoadingMedicationsList } from '../features/medications/list/LoadingMedicationsList';
import { ProfileLoading } from '../features/profile/ProfileLoading';
import { ListLoading, RowsLoading } from '../panels';

const Rows = () => <RowsLoading testID="feature-loading" />;

/** The skeletons of the health record's screens, which stay the same while the chunk and then the data load. */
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
