import { ApolloClient } from '@apollo/client';
import { appUser, createListeners } from '@wren/device';
import { AppContextType } from '../contract';
import { type ClientConfiguration, clientKey } from './configuration';
import { linksOf } from './links';
import { PatientCache } from './PatientCache';
import { persistCache, purgeStoredCache } from './persistedCache';

/*
 * Everything mounted from the package shares one client, and so one cache. The client belongs to one patient:
 * a different patient's token stops it and creates a new one.
 */
interface Shared {
  key: string;
  /** The latest one, with the patient's latest token. */
  configuration: ClientConfiguration;
  /** How many mounted components retain the client. */
  userCount: number;
  /** Undefined until the stored cache has been read. */
  client?: ApolloClient;
  stopPersisting?: () => void;
}

let shared: Shared | undefined;
/** The key of the latest patient, also after the package has closed. */
let lastKey = '';
/** Whether a patient's data has been stored since launch, and whether that patient has signed out since. */
let hasStored = false;
let hasSignedOut = false;
const { notify, subscribe } = createListeners();

/**
 * Responses with errors still return their partial data, and refetches merge with the cached values. Cast,
 * because Apollo's types allow one set of default options per program, and the host's differ.
 */
const partialDataOptions = {
  watchQuery: { errorPolicy: 'all', refetchWritePolicy: 'merge' },
  query: { errorPolicy: 'all' },
} as ApolloClient.DefaultOptions;

const stop = ({ client, stopPersisting }: Shared) => {
  stopPersisting?.();
  client?.stop();
};

export const resetApolloClient = () => {
  if (shared) stop(shared);
  shared = undefined;
  notify();
};

const createApolloClient = async (owner: Shared) => {
  const cache = new PatientCache();
  // Without storage the package still works; it just persists nothing.
  owner.stopPersisting = await persistCache(cache, owner.configuration.authToken).catch(() => undefined);
  const { appContext, version = '' } = owner.configuration;
  owner.client = new ApolloClient({
    clientAwareness: { name: `${appContext}-mobile`, version },
    cache,
    link: linksOf(() => owner.configuration),
    defaultOptions: partialDataOptions,
    devtools: { enabled: false },
  });
  if (owner === shared) notify();
  else stop(owner);
};

const getOrCreateApolloClient = (configuration: ClientConfiguration) => {
  const key = clientKey(configuration);
  if (shared?.key === key) return shared;
  resetApolloClient();
  // An app that shows the package on native screens can't do this itself when its patients change.
  if (configuration.appContext === AppContextType.wren && lastKey && lastKey !== key) appUser.leave();
  lastKey = key;
  shared = { key, configuration, userCount: 0 };
  hasStored = true;
  createApolloClient(shared);
  return shared;
};

const releaseApolloClient = (held: Shared) => {
  held.userCount--;
  if (held !== shared || held.userCount) return;
  resetApolloClient();
  if (hasSignedOut) forgetPatient();
};

/** Retains the client of this configuration's patient; returns the release function. */
export const retainApolloClient = (configuration: ClientConfiguration) => {
  const held = getOrCreateApolloClient(configuration);
  held.userCount++;
  hasSignedOut = false;
  return () => releaseApolloClient(held);
};

/** Later requests use this token and this link. */
export const renewConfiguration = (configuration: ClientConfiguration) => {
  if (shared?.key === clientKey(configuration)) shared.configuration = configuration;
};

/**
 * Called when nobody is signed in: clears the last account's data once no screen retains the client. Does
 * nothing at launch, when the host may still be restoring the session.
 */
export const forgetPatient = () => {
  hasSignedOut = true;
  if (shared || !hasStored) return;
  hasStored = false;
  purgeStoredCache();
};

export const sharedClient = {
  subscribe,
  /** The client of that key, once it is ready. */
  get: (key: string) => (key && shared?.key === key ? shared.client : undefined),
  /** For what happens outside the package's screens. */
  newest: () => shared?.client,
};
