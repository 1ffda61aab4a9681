import { ApolloClient } from '@apollo/client';
import { type ClientConfiguration, clientKey } from './configuration';
import { linksOf } from './links';
import { PatientCache } from './PatientCache';
import { persistCache, purgeStoredCache } from './persistedCache';

/*
 * All mounted parts of the package share one client, so that one cache serves every screen. It belongs to one
 * patient: whoever comes with another patient's token gets a new one, and the old one ends.
 */
interface Shared {
  key: string;
  newest: ClientConfiguration;
  holders: number;
  client?: ApolloClient;
  stopWriting?: () => void;
}

let shared: Shared | undefined;
/** Whether a patient's data have been stored in this run, and whether that patient has signed out since. */
let hasStored = false;
let hasSignedOut = false;
let listeners: (() => void)[] = [];

const announce = () => {
  for (const listener of listeners) listener();
};

/**
 * An answer with errors still gives what it has, and the cache's rules see what it held also when something is asked
 * for again. Unchecked: the library's types know one set of default options for all clients of a program, and the
 * host's are others.
 */
const answersWithErrors = {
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

const create = async (made: Shared) => {
  const cache = new PatientCache();
  const newest = () => made.newest;
  // Without storage the package still works; it just persists nothing.
  const stopWriting = await persistCache(cache, made.newest.authToken).catch(() => undefined);
  const { appContext, version = '' } = made.newest;
  made.client = new ApolloClient({
    clientAwareness: { name: `${appContext}-mobile`, version },
    cache,
    link: linksOf(newest),
    defaultOptions: answersWithErrors,
    devtools: { enabled: false },
  });
  made.stopWriting = stopWriting;
  if (made === shared) announce();
  else end(made);
};

/** Retains the client of this configuration's patient; returns the release function. */
export const holdApolloClient = (configuration: ClientConfiguration) => {
  const key = clientKey(configuration);
  if (shared?.key !== key) {
    resetApolloClient();
    shared = { key, newest: configuration, holders: 0 };
    hasStored = true;
    create(shared);
  }
  hasSignedOut = false;
  const held = shared as Shared;
  held.holders++;
  return () => {
    held.holders--;
    if (held !== shared || held.holders) return;
    resetApolloClient();
    if (hasSignedOut) forgetPatient();
  };
};

/** From now on requests go out with this token and through this link. */
export const renewConfiguration = (configuration: ClientConfiguration) => {
  if (shared?.key === clientKey(configuration)) shared.newest = configuration;
};

/**
 * Nobody is signed in: nothing of the last account stays, once no screen holds on to it. At a start this says
 * nothing, for the host may still be looking for the sign-in.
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
