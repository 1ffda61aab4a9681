import type {
  AmwellEventName,
  AWCoreVisitEndReason,
  AWSDKEligibilityRequestStatus,
  AWSDKMobileAvailability,
} from './enumerations';

export interface AmwellAddress {
  line1: string;
  line2?: string;
  city: string;
  /** Two-letter code. */
  state: string;
  postalCode: string;
}

/** The vendor's patient record. */
export interface AmwellConsumer {
  firstName?: string;
  lastName?: string;
  /** Milliseconds since the epoch, at midnight UTC. */
  birthDate?: string;
  gender?: string;
  address?: AmwellAddress;
  /** "(602) 555-0142" */
  formattedPhone?: string;
}

export interface AmwellProvider {
  sourceId: string;
  firstName: string;
  lastName: string;
  specialty: string;
  gender: 'Female' | 'Male';
  availability: AWSDKMobileAvailability;
  waitingRoomCount: number;
  /** `imageUrl` may be a placeholder image: show it only when this is true. */
  hasImage: boolean;
  imageUrl: string;
}

export interface AmwellProviderDetail extends AmwellProvider {
  greeting: string;
  spokenLanguages: string[];
  schoolName: string;
  /** Four digits, or a date in milliseconds. */
  graduatingYear: string;
  yearsExperience: number;
  boardCertificates: string[];
}

/** A medical condition or an allergy on the vendor's list. */
export interface AmwellHealthItem {
  displayName: string;
  /** It is on the patient's record. */
  current: boolean;
}

/** Has more fields than are declared here: pass the whole record back. */
export interface AmwellMedication {
  displayName: string;
}

/** Empty while none are stored. The weight in pounds is the sum of its two parts. */
export type AmwellVitals = Partial<
  Record<'weightMajor' | 'weightMinor' | 'heightMajor' | 'heightMinor', number | string>
>;

/** An empty string means no value. */
export type AmwellVitalsUpdate = [
  weight: string,
  feet: string,
  inches: string,
  temperature: string,
  systolic: string,
  diastolic: string,
];

/** Has more fields than are declared here: pass the whole record back. */
export interface AmwellPharmacy {
  name: string;
  type: 'Retail' | 'MailOrder';
  address: AmwellAddress;
  formattedPhone: string;
}

export interface AmwellPharmacyMatch extends AmwellPharmacy {
  distance: number;
}

export interface AmwellPaymentMethod {
  cardType: string;
  last4Digits: string;
  isExpired: boolean;
  /** 1 to 12. */
  expirationMonth: number;
  expirationYear: number;
  billingName: string;
  billingAddress: AmwellAddress;
}

export interface AmwellCard extends AmwellAddress {
  billingName: string;
  /** Digits only. */
  cardNumber: string;
  /** "MM/YY" */
  expirationDate: string;
  securityCode: string;
}

export interface AmwellHealthPlan {
  name: string;
  /** Identifies the plan. */
  qualifier: string;
  usesSuffix: boolean;
}

export interface AmwellRelationship {
  displayName: string;
}

export interface AmwellSubscription {
  healthPlan?: AmwellHealthPlan;
  subscriberId?: string;
  subscriberSuffix?: string;
  relationship?: AmwellRelationship;
  primarySubscriberFirstName?: string;
  primarySubscriberLastName?: string;
  /** Milliseconds since the epoch, at midnight UTC. */
  primarySubscriberDateOfBirth?: string;
}

/** The names, the relationship and the date are the primary subscriber's, and are only used with "NO". */
export interface AmwellInsuranceData {
  /** The plan's `qualifier`. */
  insuranceProvider: string;
  subscriberId: string;
  subscriberSuffix: string;
  isPrimarySubscriber: 'YES' | 'NO';
  firstName: string;
  lastName: string;
  relationship: string;
  /** Two digits, as is `day`. */
  month: string;
  day: string;
  year: string;
}

export interface AmwellAttachment {
  uri: string;
  type: string;
  fileName: string;
  /** Bytes. */
  size: number;
}

export interface AmwellVisitCost {
  /** Dollars. */
  expectedCost: number;
  eligibilityRequestStatus: AWSDKEligibilityRequestStatus;
  canApplyCouponCode: boolean;
  /** A card is then needed even at a cost of 0. */
  isBillingDeferred: boolean;
  couponCode?: string;
}

export interface AmwellActiveVisit {
  /** "PreVisitScreening" while the patient is still in the waiting room. */
  disposition: string;
  numPatientsAhead: number;
  provider: AmwellProvider;
}

export interface AmwellEvent {
  eventName: AmwellEventName;
  endReason?: AWCoreVisitEndReason | '';
  /** "TRUE" or "FALSE", with "visitDidComplete". */
  visitSuccessful?: string;
  /** "true" when "findFirstAvailable" found somebody. */
  providerFound?: string;
}
