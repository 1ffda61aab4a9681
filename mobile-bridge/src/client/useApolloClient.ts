/*
 * Ties a component's lifetime to the shared client: the patient's key decides when to retain or
 * release it, while a changed configuration with the same key only renews the token and link in
 * place.
 */
import { useEffect, useEffectEvent, useSyncExternalStore } from 'react';
import { type ClientConfiguration, clientKey } from './configuration';
import { forgetPatient, renewConfiguration, retainApolloClient, sharedClient } from './sharedClient';

/** Retains the package's client while the caller is mounted; undefined until it is ready. */
export const useApolloClient = (configuration?: ClientConfiguration) => {
  const key = configuration ? clientKey(configuration) : '';
  const isComplete = Boolean(configuration?.baseURL && configuration.appKey && configuration.appContext);
  const isSignedOut = isComplete && !configuration?.authToken;

  // Reads the latest configuration without being a dependency, so a renewed token of the same
  // patient doesn't release the client and lose its cache.
  const retain = useEffectEvent(() => configuration && retainApolloClient(configuration));
  useEffect(() => {
    if (key) return retain();
  }, [key]);

  useEffect(() => {
    if (key && configuration) renewConfiguration(configuration);
  }, [key, configuration]);

  useEffect(() => {
    if (isSignedOut) forgetPatient();
  }, [isSignedOut]);

  const client = useSyncExternalStore(sharedClient.subscribe, () => sharedClient.get(key));
  return { client, loading: isComplete && !client };
};
