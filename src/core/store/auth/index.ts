/*
 * Joins the sign-in, renewal and sign-out thunks into one slice and reduces the actions that they
 * dispatch. `SET` fills in the patient, while the login actions change nothing but `isLoading`.
 * The tokens themselves aren't part of this state; of them it has just the expiry and the
 * patient's details.
 */
import type { UnknownAction } from 'redux';
import { GLOBAL_RESET } from '#/core/store/global';
import { initAuth, refreshAuth, refreshAuthFromLink } from './renewal';
import { authSet, logIn, resetPassword, signInWith, signUp } from './signIn';
import { clearAuth } from './signOut';
import { loginFinished, loginStarted, type SignedInPerson, types } from './types';

interface Auth extends SignedInPerson {
  /** A sign-in step is in progress, or the stored session is still loading at launch. */
  isLoading: boolean;
}

type State = { auth: Auth };

export { types };

export const actions = {
  authSet,
  clearAuth,
  initAuth,
  logIn,
  loginFinished,
  loginStarted,
  refreshAuth,
  refreshAuthFromLink,
  resetPassword,
  signInWith,
  signUp,
};

export const selectors = {
  userIdSelector: ({ auth }: State) => auth.userId,
  emailSelector: ({ auth }: State) => auth.email,
  linkedPhoneNumberSelector: ({ auth }: State) => auth.linkedPhoneNumber,
  expiresAtSelector: ({ auth }: State) => auth.expiresAt,
  isLoadingSelector: ({ auth }: State) => auth.isLoading,
  /** True even with an expired token: a patient without a network stays signed in. */
  isAuthenticatedSelector: ({ auth }: State) => auth.userId !== '',
};

const initialState: Auth = { expiresAt: '', userId: '', email: '', linkedPhoneNumber: '', isLoading: true };

export default (
  state = initialState,
  action: UnknownAction & { payload?: Partial<SignedInPerson> },
): Auth => {
  switch (action.type) {
    case types.SET:
      // Leaves `isLoading` as it was, so a thunk that shows a patient must also dispatch
      // `loginFinished`.
      return { ...state, ...action.payload };
    case types.LOGIN_STARTED:
      return { ...state, isLoading: true };
    case types.LOGIN_FINISHED:
      return { ...state, isLoading: false };
    // Both go back to "loading", not to an idle guest, so `loginFinished` has to follow.
    case types.CLEAR:
    case GLOBAL_RESET:
      return initialState;
    default:
      return state;
  }
};
