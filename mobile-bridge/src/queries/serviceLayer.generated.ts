/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
export type Brand =
  | 'KESTREL_HEALTH'
  | 'ORIOLE'
  | 'WREN_MEDICAL';

export type PatientAttributionDataQueryVariables = Exact<{ [key: string]: never; }>;


export type PatientAttributionDataQuery = { patient: { attributionData: { brands: Array<Brand>, tablespace: string | null, isPortalAccessGiven: boolean | null } | null } | null };

export type GetDemographicsQueryVariables = Exact<{ [key: string]: never; }>;


export type GetDemographicsQuery = { patient: { demographics: { address1: string | null, address2: string | null, city: string | null, dateOfBirth: string | null, firstName: string | null, lastName: string | null, state: string | null, zipCode: string | null } | null } | null };
