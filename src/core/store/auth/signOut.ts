import { interactionAnalytics } from '@wren/device';
import { forgetAccount, runLeavingSteps } from '#/core/accountCleanup';
import { triggerLogOutFlow } from '#/core/session/identityProvider';
import { koloAuth } from '#/core/session/tokenStore';
import { changeSession } from '#/core/session/withinSession';
import { forgetStreet } from '#/core/store/address';
import { resetReducer, type Thunk } from '#/core/store/global';
import { loginFinished, loginStarted } from './types';

/** Clears all of the previous account's data from the device. */
const clearAccountData = (): Thunk<Promise<void>> => async dispatch => {
  try {
    await koloAuth.clear();
  } finally {
    void interactionAnalytics.setUserProperty('authenticated', 'false');
    await forgetStreet(); // before home, which the reset leads to, reads the address
    dispatch(resetReducer());
    await forgetAccount();
  }
};

/** If the tenant has ended the session, the steps that need its tokens fail, and take their own precautions. */
export const leaveAccount = (): Thunk<Promise<void>> => async dispatch => {
  if (await koloAuth.getCurrent().catch(() => null)) await runLeavingSteps();
  await dispatch(clearAccountData());
};

let signingOut: Promise<void> | undefined;

/** Resolves at once if no sign-out is in progress. */
export const whenSignedOut = async () => signingOut?.catch(() => {});

const signOut = (): Thunk<Promise<void>> => async dispatch => {
  dispatch(loginStarted());
  changeSession();
  try {
    // The tenant's logout page is best effort: local data is cleared either way.
    triggerLogOutFlow().catch(() => {});
    await dispatch(leaveAccount());
  } finally {
    signingOut = undefined;
    dispatch(loginFinished());
  }
};

/** Signs the patient out, also if the tenant has already ended the session. */
export const clearAuth = (): Thunk<Promise<void>> => dispatch => {
  signingOut ??= dispatch(signOut());
  return signingOut;
};
