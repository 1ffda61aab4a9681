/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
/** The urgent-care centres and the offices of the other practices. */
export type FacilityOrg =
  | 'KRT'
  | 'ORL';

/**
 * `null` and `undefined` both type-check but differ once sent: JSON drops a key that is
 * `undefined` and keeps one that is `null`. To leave a channel alone, omit it.
 */
export type NotificationChannelsInput = {
  emailNotification?: boolean | null | undefined;
  phoneCall?: boolean | null | undefined;
  pushNotification?: boolean | null | undefined;
  smsNotification?: boolean | null | undefined;
};

/**
 * These values are upper-case, unlike React Native's `Platform.OS`, so 'ios' has to be mapped to
 * 'IOS' first.
 */
export type Platform =
  | 'ANDROID'
  | 'IOS';

/** A category or a channel that is left out stays as it is. */
export type UpdateNotificationPreferenceInput = {
  /**
   * Categories nest the channels, so `{ prescriptions: { phoneCall: false } }` names one channel
   * of one category and leaves the rest out.
   */
  appointmentReminders?: NotificationChannelsInput | null | undefined;
  dealsAndPromotions?: NotificationChannelsInput | null | undefined;
  patientInformation?: NotificationChannelsInput | null | undefined;
  prescriptions?: NotificationChannelsInput | null | undefined;
};

export type UserAccountQueryVariables = Exact<{
  useMyAccount?: boolean | null | undefined;
}>;


/**
 * Each level down to `account` can be null, so readers need a check at every step. The statuses
 * are plain strings, so the compiler can't catch a misspelt value in a comparison.
 */
export type UserAccountQuery = { viewer: { user: { account: { firstName: string | null, lastName: string | null, email: string | null, phoneNumber: string | null, verificationStatus: string | null, emailVerificationStatus: string | null, phoneVerificationStatus: string | null, gender: string | null, line1: string | null, line2: string | null, city: string | null, state: string | null, postalCode: string | null } | null } | null } | null };

export type GetFacilityQueryVariables = Exact<{
  /**
   * A number is accepted here, but the result's `id` is a string: asking for 7 brings back '7',
   * and `===` between the two is false.
   */
  id: string | number;
}>;


/**
 * The host cache merges `hoursOfOperation` by position, not by `dayOfWeek`: the entry at index 2
 * is laid over the cached entry at index 2. Queries for the same centre therefore have to return
 * the days in the same order. Within `coordinates`, `lat` and `lng` are always both present.
 */
export type GetFacilityQuery = { facility: { alertUrl: string | null, clinical: boolean | null, facilityNameLong: string | null, facilityNameShort: string | null, id: string, imageUrl: string | null, org: FacilityOrg | null, supportedServices: Array<string> | null, urgentCareWalkIn: boolean | null, waitTimeSeconds: number | null, preRegistrationLive: boolean | null, ehrLocationIds: Array<string> | null, address: { line1: string | null, line2: string | null, city: string | null, state: string | null, postalCode: string | null } | null, contactInfo: { email: string | null, faxNumber: string | null, phoneNumber: string | null } | null, coordinates: { lat: number, lng: number } | null, hoursOfOperation: Array<{ closingTime: string | null, dayOfWeek: string, open: boolean | null, openingTime: string | null }> | null } | null };

/**
 * `never` as the value type means that the query takes no variables: `{}` compiles, and an object
 * with a key doesn't.
 */
export type GetFeatureFlagsQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * Flags are strings or null, not booleans. Compare the text, since even 'false' is truthy.
 */
export type GetFeatureFlagsQuery = { featureFlags: { appReview: string | null, athenaBilling: string | null, signUpV2: string | null, preRegistration: string | null, preRegistrationV2: string | null, isPreRegistrationGeneric: string | null } | null };

export type GetOutagesQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * The list itself can be null, but its entries can't. `showOutage` and `dismissable` have three
 * states, so decide what null means before negating them.
 */
export type GetOutagesQuery = { outages: Array<{ id: string, source: string | null, message: string | null, showOutage: boolean | null, link: string | null, outageId: string | null, dismissable: boolean | null }> | null };

export type GetAppVersionQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * Versions are text, and comparing them as text goes wrong: '10.0' sorts before '9.0'. Compare
 * them part by part as numbers.
 */
export type GetAppVersionQuery = { appVersion: { version: string | null, suggestedVersion: string | null, mandatoryVersion: string | null, suggestedDescription: string | null, mandatoryDescription: string | null } | null };

export type GetCrashlyticsErrorCountQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * Goes through the same `viewer` and `user` as the account query. The host cache merges these
 * types, so that one result doesn't drop the other's fields.
 */
export type GetCrashlyticsErrorCountQuery = { viewer: { user: { crashlytics: { errorCount: number | null } | null } | null } | null };

export type RegisterDeviceMutationVariables = Exact<{
  platform: Platform;
  deviceToken: string;
}>;


/**
 * A resolved mutation isn't yet a success, because errors come inside the payload.
 * `throwIfRefused` takes this shape: an empty or null `errors` passes, while a null
 * `registerDevice` throws.
 */
export type RegisterDeviceMutation = { registerDevice: { errors: Array<{ code: string | null, message: string | null, type: string | null }> | null } | null };

/**
 * Takes the same pair as the registration, so a caller has to still know the device token at this
 * point.
 */
export type DeleteRegistrationsMutationVariables = Exact<{
  platform: Platform;
  deviceToken: string;
}>;


export type DeleteRegistrationsMutation = { deleteRegistrations: { errors: Array<{ code: string | null, message: string | null, type: string | null }> | null } | null };

export type UpdateNotificationPreferenceMutationVariables = Exact<{
  input: UpdateNotificationPreferenceInput;
}>;


/**
 * The answer carries all four categories with all four channels, whichever of them the input
 * named. Its errors have no `type`, unlike those of the device mutations.
 */
export type UpdateNotificationPreferenceMutation = { updateNotificationPreference: { notificationPreference: { appointmentReminders: { pushNotification: boolean | null, smsNotification: boolean | null, emailNotification: boolean | null, phoneCall: boolean | null } | null, patientInformation: { pushNotification: boolean | null, smsNotification: boolean | null, emailNotification: boolean | null, phoneCall: boolean | null } | null, dealsAndPromotions: { pushNotification: boolean | null, smsNotification: boolean | null, emailNotification: boolean | null, phoneCall: boolean | null } | null, prescriptions: { pushNotification: boolean | null, smsNotification: boolean | null, emailNotification: boolean | null, phoneCall: boolean | null } | null } | null, errors: Array<{ message: string | null, code: string | null }> | null } | null };

export type ChannelsFragment = { pushNotification: boolean | null, smsNotification: boolean | null, emailNotification: boolean | null, phoneCall: boolean | null };

export type ContactSupportQueryQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * `contactInfo` is a list here, whereas a facility has a single object of that name, and the mail
 * field is `emailAddress` rather than `email`.
 */
export type ContactSupportQueryQuery = { contactInfo: Array<{ name: string | null, phoneNumber: string | null, faxNumber: string | null, emailAddress: string | null }> | null };

export type ContactSupportFragmentFragment = { name: string | null, phoneNumber: string | null, faxNumber: string | null, emailAddress: string | null };

export type GetDashboardQueryVariables = Exact<{
  lat: number;
  lng: number;
  radius: number;
  skipFacilities: boolean;
}>;


/**
 * Either key can be missing altogether, which is `undefined` and not null. The entries hold only
 * ids, so a centre's details have to come from another query.
 */
export type GetDashboardQuery = { facilities?: Array<{ id: string }>, urgentCareFacilities?: Array<{ id: string }> };
