/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
/**
 * Like the other unions here, this exists only at compile time: a status outside it would arrive
 * without an error, so a switch over it does well to have a fallback.
 */
export type AppointmentStatus =
  | 'CANCELLED'
  | 'CHARGE_ENTERED'
  | 'CHECKED_IN'
  | 'CHECKED_OUT'
  | 'FUTURE'
  | 'OPEN';

/**
 * A patient's attribution lists several of these, while a visit's department has one or null.
 */
export type Brand =
  | 'KESTREL_HEALTH'
  | 'ORIOLE'
  | 'WREN_MEDICAL';

export type MedicationType =
  | 'ACTIVE'
  | 'DENIED'
  | 'HISTORICAL';

/**
 * UNKNOWN is a value of its own beside the null that checkInStatus can hold, so a test for one
 * misses the other.
 */
export type OnlineCheckInStatus =
  | 'COMPLETED'
  | 'NOT_STARTED'
  | 'STARTED'
  | 'UNKNOWN';

export type VisitType =
  | 'HOME'
  | 'OFFICE'
  | 'UNKNOWN'
  | 'VIRTUAL';

export type GetMedicationsQueryVariables = Exact<{
  medicationType?: MedicationType | null | undefined;
}>;


/**
 * The list can be null, but its entries can't, so null and an empty array are separate cases. Both
 * medicationId and medicationEntryId can be null, so neither identifies an entry without a check.
 */
export type GetMedicationsQuery = { patient: { medications: Array<{ medicationName: string | null, medicationId: number | null, datePrescribed: string | null, medicationType: MedicationType | null, medicationEntryId: string | null, patientNote: string | null, quantity: number | null, quantityUnit: string | null, refillsAllowed: number | null, status: string | null, unstructuredSig: string | null, structuredSig: { dosageQuantityUnit: string | null, dosageQuantityValue: string | null } | null, pharmacyFacility: { address: string | null, city: string | null, facilityId: number | null, name: string | null, ncpdpId: string | null, pharmacyType: string | null, phoneNumber: string | null, state: string | null, zip: string | null } | null }> | null } | null };

/**
 * The index signature of never lets no variable through: passing any key is a type error.
 */
export type GetPharmacyDetailQueryVariables = Exact<{ [key: string]: never; }>;


export type GetPharmacyDetailQuery = { patient: { preferredPharmacies: Array<{ pharmacyType: string | null, address: string | null, state: string | null, city: string | null, zip: string | null, phoneNumber: string | null, clinicalProviderName: string | null, clinicalProviderId: number | null }> | null } | null };

export type MessagesQueryVariables = Exact<{
  limit?: number | null | undefined;
  offset?: number | null | undefined;
  includeTestResults?: boolean | null | undefined;
}>;


/**
 * Entries of items can be null, unlike those of the medications, so skip them before reading. The
 * unread flag sits on each thread, not on the item, so an item's state has to be worked out from
 * its messageThreads, which can be null too.
 */
export type MessagesQuery = { patient: { messages: { items: Array<{ documentId: number | null, messageThreads: Array<{ unread: boolean | null }> | null }> | null } | null } | null };

/**
 * Both ids are required. GetVisitDetailQuery has departmentId as nullable on the appointment but
 * as a plain number inside department, so the former needs a null check before it is passed here.
 */
export type CreateOnlineCheckinLinkMutationVariables = Exact<{
  appointmentId: number;
  departmentId: number;
}>;


/**
 * Null is possible at three levels, so a response without an error may still hold no link.
 */
export type CreateOnlineCheckinLinkMutation = { appointment: { generateOnlineCheckInUrl: { url: string | null } | null } | null };

export type GetTelehealthDeepLinkQueryVariables = Exact<{
  appointmentId: number;
}>;


/**
 * The expiration is an unparsed string and can be null even when deepLink is present.
 */
export type GetTelehealthDeepLinkQuery = { patient: { appointmentTelehealthDeepLink: { deepLink: string | null, expiration: string | null } | null } | null };

export type CancelAppointmentMutationVariables = Exact<{
  /**
   * Named id here, whereas the other operations on one appointment call it appointmentId.
   */
  id: number;
}>;


/**
 * The status is a plain string, not an AppointmentStatus, so the compiler won't catch a comparison
 * with a misspelled value.
 */
export type CancelAppointmentMutation = { appointment: { cancelAppointment: { status: string | null } | null } | null };

export type GetVisitListQueryVariables = Exact<{
  cacheRefresh?: boolean | null | undefined;
  /**
   * This and showPast have no default in the type: each caller must decide on both, while the
   * other variables may be left out.
   */
  showCancelled: boolean;
  showPast: boolean;
  sortOrder?: string | null | undefined;
  limit?: number | null | undefined;
  startDate?: string | null | undefined;
  endDate?: string | null | undefined;
}>;


/**
 * Only appointmentId and startDateTime are sure to be there for each visit; endDateTime can be
 * null, so a duration can't be taken for granted.
 */
export type GetVisitListQuery = { patient: { appointments: Array<{ appointmentId: number, appointmentStatus: AppointmentStatus | null, appointmentType: string | null, appointmentTypeId: number | null, cancelledDateTime: string | null, endDateTime: string | null, patientAppointmentTypeName: string | null, startDateTime: string, visitType: VisitType | null, timezoneIana: string | null, department: { brand: Brand | null } | null, provider: { providerId: number, firstName: string | null, lastName: string | null, displayName: string | null, specialty: string | null, imageUrl: string | null } | null }> | null } | null };

export type GetVisitDetailQueryVariables = Exact<{
  appointmentId: number;
}>;


/**
 * The time zone appears on both the appointment and its department, and either can be null. The
 * provider's id is nullable on the appointment but a plain number inside provider, which can
 * itself be null.
 */
export type GetVisitDetailQuery = { patient: { appointment: { appointmentId: number, appointmentStatus: AppointmentStatus | null, appointmentType: string | null, appointmentTypeId: number | null, cancelledDateTime: string | null, departmentId: number | null, endDateTime: string | null, patientAppointmentTypeName: string | null, providerId: number | null, providerNpi: string | null, startDateTime: string, timezoneIana: string | null, visitType: VisitType | null, department: { address: string | null, address2: string | null, brand: Brand | null, city: string | null, departmentId: number, imageUrl: string | null, latitude: number | null, longitude: number | null, name: string | null, phone: string | null, state: string | null, zipCode: string | null, timezoneIana: string | null, hoursOfOperation: { monday: string | null, tuesday: string | null, wednesday: string | null, thursday: string | null, friday: string | null, saturday: string | null, sunday: string | null } | null } | null, onlineCheckInEligibility: { isEligible: boolean | null, checkInStatus: OnlineCheckInStatus | null } | null, provider: { firstName: string | null, lastName: string | null, npi: string | null, providerId: number, displayName: string | null, specialty: string | null, imageUrl: string | null } | null } | null } | null };

export type SendPortalInviteMutationVariables = Exact<{ [key: string]: never; }>;


/**
 * Since success can be null, only a strict true confirms the invite.
 */
export type SendPortalInviteMutation = { patient: { sendPortalInvite: { success: boolean | null } | null } | null };

export type PatientAttributionDataQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * Once attributionData is present, brands is an array, perhaps empty; only the levels above it can
 * be null.
 */
export type PatientAttributionDataQuery = { patient: { attributionData: { brands: Array<Brand>, tablespace: string | null, isPortalAccessGiven: boolean | null } | null } | null };

export type GetDemographicsQueryVariables = Exact<{ [key: string]: never; }>;


export type GetDemographicsQuery = { patient: { demographics: { address1: string | null, address2: string | null, city: string | null, dateOfBirth: string | null, firstName: string | null, lastName: string | null, state: string | null, zipCode: string | null } | null } | null };
