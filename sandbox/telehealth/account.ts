/*
 * Holds the telehealth state that the handlers and the control actions read and change in place.
 * `accountOf` builds a patient's account from the patient record and a sample mailbox, and adds a
 * ready-made history when the record asks for many records. `practiceOf` holds the providers and
 * the switches that a world's patients share. A visit moves through one account: it is prepared in
 * `visitContext`, becomes `openVisit` on joining and ends up in `endedVisits`.
 */
import type { Patient } from '../patients/data';
import { perWorld } from '../world';
import type {
  AmwellAddress,
  AmwellMedication,
  AmwellPaymentMethod,
  AmwellPharmacy,
  AmwellSubscription,
  AmwellVisitCost,
  AmwellVitalsUpdate,
  SimulatorFile,
} from './contract';
import { drugs } from './samples/health';
import { type Mailbox, sampleMailbox } from './samples/messages';
import { pharmacies } from './samples/pharmacies';
import { sampleProviders } from './samples/providers';

export interface Visit {
  /** Missing until a search for the first available provider has found one. */
  providerId?: string;
  /**
   * While this is true, `buildVisit` skips the provider check, because `providerId` may still be
   * missing.
   */
  isFirstAvailable: boolean;
  reason?: string;
  attachments: SimulatorFile[];
  sharesHealthSummary?: boolean;
  hasAcceptedPrivacyNotice?: boolean;
  callbackNumber?: string;
  guests: string[];
  /** Set by `buildVisit`. */
  cost?: AmwellVisitCost;
}

export interface OpenVisit extends Visit {
  id: string;
  /**
   * Decides what the app is shown on joining: while it is false, the answer also carries the event
   * that opens the waiting room.
   */
  hasProviderJoined: boolean;
}

/** The vendor's data for one patient. */
export interface Account extends Mailbox {
  state?: string;
  phone: string;
  hasAcceptedTerms: boolean;
  /** The names of the ticked ones, as with `allergies`. */
  conditions: string[];
  allergies: string[];
  medications: AmwellMedication[];
  /**
   * Strings in the order the app sends them. `getVitals` reads the first three as weight, feet and
   * inches.
   */
  vitals?: AmwellVitalsUpdate;
  pharmacy?: AmwellPharmacy;
  shippingAddress?: AmwellAddress;
  /**
   * Expiry is worked out on each read by `withExpiry`, so it isn't stored here.
   */
  card?: Omit<AmwellPaymentMethod, 'isExpired'>;
  subscription?: AmwellSubscription;
  /**
   * Set by `getProviderDetail` and read by `createVisitContext`, which gets no provider of its
   * own.
   */
  lastDetailedProviderId?: string;
  /** The visit that is being prepared. */
  visitContext?: Visit;
  openVisit?: OpenVisit;
  /** Newest first. */
  endedVisits: (Visit & { outcome: string })[];
}

const history = (patient: Patient): Partial<Account> => ({
  conditions: ['Diabetes', 'High blood pressure'],
  allergies: ['Penicillin'],
  medications: drugs.filter(({ displayName }) => /^(Lisinopril 10|Metformin)/.test(displayName)),
  vitals: ['150.5', '5', '4', '', '', ''],
  pharmacy: pharmacies.find(({ record }) => record.name === 'Copper State Pharmacy')?.record,
  card: {
    cardType: 'Visa',
    last4Digits: '1881',
    expirationMonth: 3,
    expirationYear: 2023,
    billingName: `${patient.firstName} ${patient.lastName}`,
    billingAddress: addressOf(patient) ?? { line1: '', city: '', state: '', postalCode: '' },
  },
});

export const addressOf = ({ address }: Patient): AmwellAddress | undefined =>
  address ? { ...address, line2: address.line2 ?? '' } : undefined;

/**
 * The history is spread last so that it replaces the empty lists above it. For other patients the
 * spread value is `false`, which adds nothing.
 */
export const accountOf = perWorld<Account, Patient>(patient => ({
  state: patient.address?.state,
  phone: patient.phone,
  hasAcceptedTerms: false,
  conditions: [],
  allergies: [],
  medications: [],
  endedVisits: [],
  ...sampleMailbox(patient),
  ...(patient.records === 'many' && history(patient)),
}));

/** The data shared by all patients of a world. */
export const practiceOf = perWorld(() => ({
  sourceId: 'Dieticians01',
  providers: sampleProviders(),
  offersFirstAvailable: true,
  searchFindsNobody: false,
  takesCoupons: true,
}));
