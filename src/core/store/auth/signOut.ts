import { interactionAnalytics } from '@wren/device';
import { forgetAccount, sayGoodbye } from '../../accountCleanup';
import { triggerLogOutFlow } from '../../session/identityProvider';
import { koloAuth } from '../../session/tokenStore';
import { resetReducer, type Thunk } from '../global';
import { loginFinished, loginStarted } from './types';

/** Removes all that the last patient's account left on this phone. */
const cleanPhone = (): Thunk<Promise<void>> => async dispatch => {
  try {
    await koloAuth.clear();
  } finally {
    void interactionAnalytics.setUserProperty('authenticated', 'false');
    dispatch(resetReducer());
    await forgetAccount();
  }
};

export const leaveAccount = (): Thunk<Promise<void>> => async dispatch => {
  if (await koloAuth.getCurrent().catch(() => null)) await sayGoodbye();
  await dispatch(cleanPhone());
};

let signingOut: Promise<void> | undefined;

/** Resolves at once where nobody is signing out. */
export const whenSignedOut = async () => signingOut?.catch(() => {});

const signOut =
  (isRefused: boolean): Thunk<Promise<void>> =>
  async dispatch => {
    dispatch(loginStarted());
    try {
      // The tenant's page is best effort: the phone is left clean whatever becomes of it.
      triggerLogOutFlow().catch(() => {});
      await dispatch(isRefused ? cleanPhone() : leaveAccount());
    } finally {
      signingOut = undefined;
      dispatch(loginFinished());
    }
  };

/** Signs the patient out. `isRefused`: the tenant ended the session, so no service listens to it any more. */
export const clearAuth =
  ({ isRefused = false } = {}): Thunk<Promise<void>> =>
  dispatch => {
    signingOut ??= dispatch(signOut(isRefused));
    return signingOut;
  };
