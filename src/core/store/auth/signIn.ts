import {
  triggerFlow,
  triggerPasswordResetFlow,
  triggerSignUpSignInFlow,
} from '#/core/session/identityProvider';
import { showSignInError } from '#/core/session/showSignInError';
import { emitSignedIn } from '#/core/session/signedIn';
import { B2C_SIGN_UP_POLICY } from '#/core/session/tenant';
import type { TokenResponse } from '#/core/session/tokenRequests';
import { AuthUtil, koloAuth, recordOf } from '#/core/session/tokenStore';
import { changeSession } from '#/core/session/withinSession';
import type { Thunk } from '#/core/store/global';
import { showPatient } from './showPatient';
import { leaveAccount, whenSignedOut } from './signOut';
import { loginFinished, loginStarted, type SetAction } from './types';

/** Stores the new session's tokens, after clearing any other patient's data. */
export const authSet =
  (accessToken: string, refreshToken: string): Thunk<Promise<SetAction>> =>
  async dispatch => {
    const record = recordOf(accessToken, refreshToken);
    await whenSignedOut();
    changeSession();
    try {
      const last = await koloAuth.getCurrent();
      if (last && last.userId !== record.userId) await dispatch(leaveAccount());
      await koloAuth.replace(record);
      emitSignedIn(AuthUtil.parse(accessToken));
      return dispatch(showPatient(record));
    } finally {
      // Leaving an account resets the store to its initial state, which is "loading".
      dispatch(loginFinished());
    }
  };

type Flow = () => Promise<TokenResponse | undefined>;

let signingIn: Promise<void> | undefined;

/** Resolves at once if no sign-in is in progress. */
export const whenSignedIn = async () => signingIn;

/** Resolves once the flow's tokens are stored. */
export const signInWith =
  (flow: Flow): Thunk<Promise<TokenResponse | undefined>> =>
  dispatch => {
    const signIn = async () => {
      const tokens = await flow();
      if (tokens) await dispatch(authSet(tokens.access_token, tokens.refresh_token));
      return tokens;
    };
    const result = signIn();
    // Without the tokens, which mustn't stay in memory.
    signingIn = result.then(
      () => {},
      () => {},
    );
    return result;
  };

/** Like `signInWith`, but tells the patient of a failure, and resolves with nothing. */
const signInThrough =
  (flow: Flow): Thunk<Promise<TokenResponse | undefined>> =>
  async dispatch => {
    dispatch(loginStarted());
    try {
      return await dispatch(signInWith(flow));
    } catch (error) {
      showSignInError(error);
      return undefined;
    } finally {
      dispatch(loginFinished());
    }
  };

export const logIn = (mfa = true) => signInThrough(() => triggerSignUpSignInFlow(mfa));

export const signUp = () => signInThrough(() => triggerFlow(B2C_SIGN_UP_POLICY));

export const resetPassword = (): Thunk<Promise<void>> => async dispatch => {
  await dispatch(signInThrough(triggerPasswordResetFlow));
};
