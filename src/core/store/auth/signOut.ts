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

export const leaveAccount = (): Thunk<Promise<void>> => async dispatch => {
  if (await koloAuth.getCurrent().catch(() => null)) await runLeavingSteps();
  await dispatch(clearAccountData());
};

let signingOut: Promise<void> | undefined;

/** Resolves at once if no sign-out is in progress. */
export const whenSignedOut = async () => signingOut?.catch(() => {});

const signOut =
  (isRefused: boolean): Thunk<Promise<void>> =>
  async dispatch => {
    dispatch(loginStarted());
    changeSession();
    try {
      // The tenant's logout page is best effort: local data is cleared either way.
      triggerLogOutFlow().catch(() => {});
      await dispatch(isRefused ? clearAccountData() : leaveAccount());
    } finally {
      signingOut = undefined;
      dispatch(loginFinished());
    }
  };

/** Signs the patient out. `isRefused`: the tenant already ended the session, so its tokens no longer work. */
export const clearAuth =
  ({ isRefused = false } = {}): Thunk<Promise<void>> =>
  dispatch => {
    signingOut ??= dispatch(signOut(isRefused));
    return signingOut;
  };
