/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
export type UserAccountQueryVariables = Exact<{
  useMyAccount?: boolean | null | undefined;
}>;


export type UserAccountQuery = { viewer: { user: { account: { firstName: string | null, lastName: string | null, email: string | null, phoneNumber: string | null, verificationStatus: string | null, emailVerificationStatus: string | null, phoneVerificationStatus: string | null, gender: string | null, line1: string | null, line2: string | null, city: string | null, state: string | null, postalCode: string | null } | null } | null } | null };
