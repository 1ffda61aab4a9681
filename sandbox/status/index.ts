/*
 * Gives the app its feature flags, outages, version and contact details through GraphQL. Flags and
 * contacts are fixed, while outages and versions belong to a world. The control changes those, and
 * the resolvers read them anew for each query, so the next query shows the change.
 */
import type { Control, Resolvers } from '../capability';
import { perWorld } from '../world';

interface Outage {
  id: string;
  source: 'Dashboard' | 'TelehealthInsurance' | 'TelehealthInsuranceDetail';
  message: string;
  showOutage: boolean;
  link?: string;
  outageId: string;
  dismissable: boolean;
}

interface AppVersion {
  version: string;
  suggestedVersion: string;
  mandatoryVersion: string;
  suggestedDescription?: string;
  mandatoryDescription?: string;
}

/**
 * The values are strings, so a reader must compare them with 'true': the string 'false' is truthy.
 */
const featureFlags = {
  appReview: 'true',
  athenaBilling: 'true',
  signUpV2: 'true',
  preRegistration: 'false',
  preRegistrationV2: 'false',
  isPreRegistrationGeneric: 'false',
};

/** The status that every install of the app receives, signed in or not. */
const status = perWorld(() => ({
  outages: [] as Outage[],
  version: { version: '1.0.0', suggestedVersion: '1.0.0', mandatoryVersion: '1.0.0' } as AppVersion,
}));

const contacts = [
  {
    name: 'orioleAftercare',
    phoneNumber: '602-555-0130',
    faxNumber: '602-555-0131',
    emailAddress: 'aftercare@oriole.example',
  },
  {
    name: 'kestrelCallCenter',
    phoneNumber: '480-555-0150',
    faxNumber: '480-555-0151',
    emailAddress: 'care@kestrelhealth.example',
  },
];

export const host = {
  Query: {
    featureFlags: () => featureFlags,
    outages: (_, __, { world }) => status(world).outages,
    appVersion: (_, __, { world }) => status(world).version,
    contactInfo: () => contacts,
  },
  User: { crashlytics: () => ({ errorCount: 0 }) },
} satisfies Resolvers;

export const control = {
  // Replaces the whole list, so an empty one ends the outages.
  setOutages: (world, outages: Outage[]) => {
    status(world).outages = outages;
  },
  // Merges into the current version: setting only mandatoryVersion keeps the other fields, and a
  // description stays until it is overwritten.
  setVersion: (world, version: Partial<AppVersion>) => Object.assign(status(world).version, version),
} satisfies Control;
