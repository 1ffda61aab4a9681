/*
 * Holds the server's feature flags in the store. A set action is merged into the slice, so a flag
 * missing from a later payload keeps its earlier value, while one sent as null replaces it. A
 * global reset empties the slice.
 */
import { mergingReducer } from '#/core/store/mergingReducer';

/** The server's flags as strings; only "true" is on. All are unset until first fetched. */
export interface FeatureFlags {
  appReview?: string | null;
  athenaBilling?: string | null;
  signUpV2?: string | null;
  preRegistration?: string | null;
  preRegistrationV2?: string | null;
  isPreRegistrationGeneric?: string | null;
}

type State = { featureFlag: FeatureFlags };

export const types = { SET_FEATURE_FLAGS: 'FEATURE_FLAG::SET_FEATURE_FLAGS' } as const;

export const actions = {
  setFeatureFlags: (flags: FeatureFlags) => ({ type: types.SET_FEATURE_FLAGS, payload: flags }),
};

export const selectors = { featureFlagSelector: ({ featureFlag }: State) => featureFlag };

const initialState: FeatureFlags = {};

export default mergingReducer(initialState, types);
