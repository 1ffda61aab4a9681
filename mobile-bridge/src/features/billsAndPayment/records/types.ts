import type {
  GetClosedClaimsQuery,
  GetOpenClaimsQuery,
  GetPatientStatementsQuery,
} from '../../../queries/serviceLayer.generated';

type PatientOf<Query extends { patient: unknown }> = NonNullable<Query['patient']>;
type ClaimIn<Groups> = Groups extends { claims: (infer Item)[] | null }[] ? Item : never;

type OpenRecord = ClaimIn<PatientOf<GetOpenClaimsQuery>['claimsOpen']>;
type ClosedRecord = ClaimIn<PatientOf<GetClosedClaimsQuery>['claimsClosed']>;
export type ClaimRecord = OpenRecord | ClosedRecord;

/** `amountDue` is undefined if a part of the bill is missing. */
type WithAmountDue<Item> = Item & { amountDue?: number };
export type OpenClaim = WithAmountDue<OpenRecord>;
export type Claim = OpenClaim | WithAmountDue<ClosedRecord>;
export type ClaimCharge = NonNullable<Claim['chargeLevelDetails']>[number];
export type ClaimTransaction = NonNullable<ClaimCharge['transactions']>[number];
export type PatientStatement = NonNullable<
  PatientOf<GetPatientStatementsQuery>['statements']
>['items'][number];

export const ClaimType = { OPEN: 'OpenClaim', CLOSED: 'ClosedClaim' } as const;
export const TransferType = { PRIMARY_INSURANCE: '1', SECONDARY_INSURANCE: '2', PATIENT: 'p' } as const;
export const TransactionType = { PAYMENT: 'PAYMENT', ADJUSTMENT: 'ADJUSTMENT', REFUND: 'REFUND' } as const;
export const TransactionDescription = {
  CONTRACTUAL: 'CONTRACTUAL',
  DEDUCTIBLE: 'DEDUCTIBLE',
  COLLECT: 'COLLECT',
  RECOVERY: 'RECOVERY',
  FEE: 'FEE',
} as const;

export const isOpenClaim = <Item extends ClaimRecord>(
  claim: Item,
): claim is Extract<Item, { __typename: 'OpenClaim' }> => claim.__typename === ClaimType.OPEN;
