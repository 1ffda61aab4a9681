import type { StackScreenProps } from '@react-navigation/stack';
import type { Claim, ClaimTransaction, PatientStatement } from './records/types';

export const BillsAndPaymentStackRoutes = {
  LandingScreen: 'BillsAndPaymentLandingScreen',
  BillsListScreen: 'BillsListScreen',
  BillDetailScreen: 'BillDetailScreen',
  StatementListScreen: 'StatementListScreen',
  PaymentHistoryListScreen: 'PaymentHistoryListScreen',
  PaymentDetailsScreen: 'PaymentDetailsScreen',
  /** Not a route: the menu entry that opens the support sheet. */
  BillsAndPaymentSupportModal: 'BillsAndPaymentSupportModal',
} as const;

/** A posting as the patient sees it: what they paid is positive. */
export const paymentOf = ({ amount, date, description, transactionId, ePaymentId }: ClaimTransaction) => ({
  amount: -(amount ?? 0),
  postDate: date ?? '',
  method: description,
  transactionId,
  ePaymentId,
});

export type BillsRouteParams = {
  BillsAndPaymentLandingScreen: { headerTitle: string };
  BillsListScreen: undefined;
  BillDetailScreen: { claim: Claim };
  StatementListScreen: { statements: PatientStatement[] };
  PaymentHistoryListScreen: { transactions: ClaimTransaction[] };
  PaymentDetailsScreen: { payment: ReturnType<typeof paymentOf> };
};

export type BillsScreenProps<Name extends keyof BillsRouteParams> = StackScreenProps<BillsRouteParams, Name>;
