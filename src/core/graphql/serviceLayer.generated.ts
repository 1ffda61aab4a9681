/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
/**
 * Takes no variables. `checkTokenLink` fails this query before it is sent when there is no
 * authorization header.
 */
export type GetPatientDemographicsQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * Both `patient` and `demographics` can be null, and `dateOfBirth` is plain text that has to be
 * parsed.
 */
export type GetPatientDemographicsQuery = { patient: { demographics: { firstName: string | null, lastName: string | null, address1: string | null, address2: string | null, dateOfBirth: string | null, city: string | null, state: string | null, zipCode: string | null, email: string | null, homePhone: string | null, genderIdentity: string | null } | null } | null };
