/*
 * Runs the hook against a mocked endpoint and the real store, with a sign-in and a sign-out in
 * between. It then checks the number of requests, the flags in the store and those persisted.
 */
import { act, renderHook } from '@testing-library/react-native';
import { mockHostEndpoint } from '#/core/hostEndpoint.fixture';
import { resetReducer, store } from '#/core/store';
import { types as authTypes } from '#/core/store/auth';
import { getFeatureFlag } from './storedFlags';
import { useFeatureFlags } from './useFeatureFlags';

/**
 * Gives the mocked answer time to arrive and its renders time to finish.
 */
const settle = () => act(() => jest.advanceTimersByTimeAsync(20));

beforeEach(() => jest.useFakeTimers());

it('refetches on sign-in and sign-out, and persists the flags', async () => {
  const featureFlags = {
    appReview: 'true',
    athenaBilling: 'True',
    signUpV2: 'true',
    preRegistration: null,
    preRegistrationV2: null,
    isPreRegistrationGeneric: null,
  };
  const { asked, wrapper } = mockHostEndpoint({ GetFeatureFlags: { featureFlags } });
  renderHook(useFeatureFlags, { wrapper });
  await settle();
  act(() => void store.dispatch({ type: authTypes.SET, payload: { userId: 'ana' } }));
  await settle();
  act(() => void store.dispatch(resetReducer()));
  await settle();
  // One request each for the mount, the sign-in and the sign-out.
  expect(asked).toHaveLength(3);
  expect(store.getState().featureFlag).toEqual(featureFlags);

  // `getFeatureFlag` reads the persisted copy, so its answers outlast this reset. 'True' is kept
  // as it came, but reads as false.
  store.dispatch(resetReducer());
  expect([await getFeatureFlag('signUpV2'), await getFeatureFlag('athenaBilling')]).toEqual([true, false]);
});
