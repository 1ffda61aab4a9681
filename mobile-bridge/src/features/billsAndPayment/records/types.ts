import type {
  GetClosedClaimsQuery,
  GetOpenClaimsQuery,
  GetPatientStatementsQuery,
} from '../../../queries/serviceLayer.generated';

type PatientOf<Query extends { patient: unknown }> = NonNullable<Query['patient']>;
type ClaimIn<Groups> = Groups extends { claims: (infer Item)[] | null }[] ? Item : never;

export type OpenClaim = ClaimIn<PatientOf<GetOpenClaimsQuery>['claimsOpen']>;
export type Claim = OpenClaim | ClaimIn<PatientOf<GetClosedClaimsQuery>['claimsClosed']>;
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

export const isOpenClaim = (claim: Claim): claim is OpenClaim => claim.__typename === ClaimType.OPEN;

/** Undefined if that is unknown. A balance in collection is no longer in `outstanding`. */
export const isInCollection = (claim: OpenClaim) =>
  claim.isInCollection ?? (claim.outstanding ? false : undefined);
