import type {
  AmwellActiveVisit,
  AmwellAddress,
  AmwellAttachment,
  AmwellCard,
  AmwellConsumer,
  AmwellHealthItem,
  AmwellHealthPlan,
  AmwellInsuranceData,
  AmwellMedication,
  AmwellPaymentMethod,
  AmwellPharmacy,
  AmwellPharmacyMatch,
  AmwellProvider,
  AmwellProviderDetail,
  AmwellRelationship,
  AmwellSubscription,
  AmwellVisitCost,
  AmwellVitals,
  AmwellVitalsUpdate,
} from './records.types';

export interface PatientOperations {
  getConsumer(): Promise<AmwellConsumer>;
  updateConsumerLocation(stateCode: string): Promise<void>;
  updateConsumerPhoneNumber(phoneNumber: string): Promise<void>;
  /** The HTML of the terms that the patient has yet to accept. */
  getOutstandingDisclaimer(): Promise<string | null>;
  acceptOutstandingDisclaimer(): Promise<void>;
}

export interface ProviderOperations {
  /** Includes those who are offline. Without a state code, the patient's last known state is used. */
  getProviders(language: string | null, stateCode?: string): Promise<AmwellProvider[]>;
  /** Also selects the provider for `createVisitContext`. */
  getProviderDetail(sourceId: string, index: number): Promise<AmwellProviderDetail>;
  getPracticeSourceId(): Promise<string>;
  /** Whether the first available provider is offered. May reject with its own name as the code. */
  getFirstAvailableConfiguration(): Promise<boolean>;
  getSupportedLanguages(): Promise<string[]>;
}

export interface HealthOperations {
  getMedicalConditions(): Promise<AmwellHealthItem[]>;
  /** One boolean for each listed condition, in the list's order. */
  updateMedicalConditions(current: boolean[]): Promise<void>;
  getAllergies(): Promise<AmwellHealthItem[]>;
  /** One boolean for each listed allergy, in the list's order. */
  updateAllergies(current: boolean[]): Promise<void>;
  getMedications(): Promise<AmwellMedication[]>;
  /** Replaces the whole list. */
  updateMedications(medications: AmwellMedication[]): Promise<void>;
  /** Needs at least three characters. */
  searchMedications(text: string): Promise<AmwellMedication[]>;
  getVitals(): Promise<AmwellVitals>;
  updateVitals(vitals: AmwellVitalsUpdate): Promise<void>;
}

export interface PharmacyOperations {
  getConsumerPharmacy(): Promise<AmwellPharmacy | null>;
  updatePharmacy(pharmacy: AmwellPharmacy): Promise<void>;
  searchPharmaciesByZipCode(postalCode: string): Promise<AmwellPharmacyMatch[]>;
  searchPharmaciesByLatLng(lat: number, lng: number, radius: number): Promise<AmwellPharmacyMatch[]>;
  getShippingAddress(): Promise<AmwellAddress | null>;
  updateShippingAddress(address: AmwellAddress): Promise<void>;
}

export interface PaymentOperations {
  getPaymentMethod(): Promise<AmwellPaymentMethod | null>;
  updatePaymentMethod(card: AmwellCard): Promise<AmwellPaymentMethod>;
  getHealthPlans(): Promise<AmwellHealthPlan[]>;
  /** The first one is "Self". */
  getSubscriberRelationships(): Promise<AmwellRelationship[]>;
  getInsuranceSubscription(): Promise<AmwellSubscription | null>;
  updateInsuranceSubscription(insuranceData: AmwellInsuranceData): Promise<void>;
  deleteInsuranceSubscription(): Promise<void>;
}

/** A visit is prepared in this order: a context, its steps, `buildVisit`, then cost and waiting room. */
export interface VisitOperations {
  /** For the provider last fetched with `getProviderDetail`. */
  createVisitContext(): Promise<void>;
  /** For the first available provider. */
  createVisitContextFFA(): Promise<void>;
  setReasonForVisit(reason: string): Promise<void>;
  uploadAttachment(attachment: AmwellAttachment): Promise<void>;
  setShareHealthSummary(isShared: boolean): Promise<void>;
  acceptNoticeOfPrivacyPractices(): Promise<void>;
  updateCallbackNumber(phoneNumber: string): Promise<void>;
  /** Comma-separated e-mail addresses; the empty string invites nobody. */
  setGuestInvitationEmails(emails: string): Promise<void>;
  /**
   * Rejects with an `AWSDKErrorCode`. After an eligibility error the visit still exists, at the self-pay
   * price.
   */
  buildVisit(): Promise<void>;
  getVisitCost(): Promise<AmwellVisitCost>;
  applyCouponCode(couponCode: string): Promise<void>;
  /** Hands over to the vendor's screens. The outcome arrives as events. */
  joinWaitingRoom(): Promise<void>;
  /** Starts the search. The outcome arrives as the event "findFirstAvailable". */
  findFirstAvailable(): Promise<void>;
  /** Rejects with the code "NO_ACTIVE_VISIT" when no visit is open. */
  findActiveVisit(): Promise<AmwellActiveVisit>;
  /** Like `joinWaitingRoom`, for a visit that has already begun. */
  rejoinVisit(): Promise<void>;
  /** Closes the waiting room or the visit on the screen. With the vendor the visit stays open. */
  closeVisitScreens(): Promise<void>;
  /** Resolves with whether the open visit was cancelled. */
  cancelVisit(): Promise<boolean>;
}

/** The operations that need a sign-in. A rejection has a `code`: read it with `errorCodeOf`. */
export type AmwellOperations = PatientOperations &
  ProviderOperations &
  HealthOperations &
  PharmacyOperations &
  PaymentOperations &
  VisitOperations;
