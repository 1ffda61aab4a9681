import StorageKeys from '#/core/StorageKeys';
import type { FeatureFlags } from '#/core/store/featureFlag';
import { readStored, writeStored } from '#/core/store/persistence';

/** Persists the server's flags for the sign-in, which needs them before they are fetched at launch. */
export const setFeatureFlags = (flags: FeatureFlags) => writeStored(StorageKeys.FEATURE_FLAGS, flags);

export const getFeatureFlags = () => readStored<FeatureFlags>(StorageKeys.FEATURE_FLAGS);

export const getFeatureFlag = async (name: keyof FeatureFlags) =>
  (await getFeatureFlags())?.[name] === 'true';
