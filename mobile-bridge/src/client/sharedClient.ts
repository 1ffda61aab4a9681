import { ApolloClient } from '@apollo/client';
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
  newest: ClientConfiguration;
  holders: number;
  client?: ApolloClient;
  stopWriting?: () => void;
}

let shared: Shared | undefined;
/** Whether a patient's data has been stored since launch, and whether that patient has signed out since. */
let hasStored = false;
let hasSignedOut = false;
let listeners: (() => void)[] = [];

const announce = () => {
  for (const listener of listeners) listener();
};

/**
 * Responses with errors still return their partial data, and refetches merge with the cached values. Cast,
 * because Apollo's types allow one set of default options per program, and the host's differ.
 */
const partialDataOptions = {
  watchQuery: { errorPolicy: 'all', refetchWritePolicy: 'merge' },
  query: { errorPolicy: 'all' },
} as ApolloClient.DefaultOptions;

const end = ({ client, stopWriting }: Shared) => {
  stopWriting?.();
  client?.stop();
};

export const resetApolloClient = () => {
  if (shared) end(shared);
  shared = undefined;
  announce();
};

const createApolloClient = async (made: Shared) => {
  const cache = new PatientCache();
  const newest = () => made.newest;
  // Without storage the package still works; it just persists nothing.
  const stopWriting = await persistCache(cache, made.newest.authToken).catch(() => undefined);
  const { appContext, version = '' } = made.newest;
  made.client = new ApolloClient({
    clientAwareness: { name: `${appContext}-mobile`, version },
    cache,
    link: linksOf(newest),
    defaultOptions: partialDataOptions,
    devtools: { enabled: false },
  });
  made.stopWriting = stopWriting;
  if (made === shared) announce();
  else end(made);
};

const getOrCreateApolloClient = (configuration: ClientConfiguration) => {
  const key = clientKey(configuration);
  if (shared?.key === key) return shared;
  resetApolloClient();
  shared = { key, newest: configuration, holders: 0 };
  hasStored = true;
  createApolloClient(shared);
  return shared;
};

const releaseApolloClient = (held: Shared) => {
  held.holders--;
  if (held !== shared || held.holders) return;
  resetApolloClient();
  if (hasSignedOut) forgetPatient();
};

/** Retains the client of this configuration's patient; returns the release function. */
export const retainApolloClient = (configuration: ClientConfiguration) => {
  const held = getOrCreateApolloClient(configuration);
  held.holders++;
  hasSignedOut = false;
  return () => releaseApolloClient(held);
};

/** Later requests use this token and this link. */
export const renewConfiguration = (configuration: ClientConfiguration) => {
  if (shared?.key === clientKey(configuration)) shared.newest = configuration;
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
  subscribe: (listener: () => void) => {
    listeners = [...listeners, listener];
    return () => {
      listeners = listeners.filter(other => other !== listener);
    };
  },
  /** The client of that key, once it is ready. */
  get: (key: string) => (key && shared?.key === key ? shared.client : undefined),
};
