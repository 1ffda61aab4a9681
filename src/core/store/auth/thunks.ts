import { crashLog, interactionAnalytics } from '@wren/device';
import { forgetAccount, sayGoodbye } from '../../accountCleanup';
import {
  triggerFlow,
  triggerLogOutFlow,
  triggerPasswordResetFlow,
  triggerSignUpSignInFlow,
} from '../../session/identityProvider';
import { B2C_SIGN_UP_POLICY } from '../../session/tenant';
import { getTokenFromRefreshToken, type TokenAnswer, TokenRefusedError } from '../../session/tokenRequests';
import { type AuthTokenRecord, AuthUtil, koloAuth } from '../../session/tokenStore';
import { resetReducer, type Thunk } from '../global';
import { identifyPatient } from './identifyPatient';
import { types } from './types';

export const loginStarted = () => ({ type: types.LOGIN_STARTED });
export const loginFinished = () => ({ type: types.LOGIN_FINISHED });

const recordOf = (accessToken: string, refreshToken: string): AuthTokenRecord => {
  const { expiresAt, userId } = AuthUtil.parse(accessToken);
  if (!userId) throw new Error('Authentication required.');
  return { accessToken, refreshToken, expiresAt, userId };
};

/** Shows the screens who the stored record belongs to. */
const showPatient =
  ({ accessToken }: AuthTokenRecord): Thunk<{ type: string; payload: object }> =>
  dispatch => {
    const { userId, expiresAt, email, linkedPhoneNumber } = AuthUtil.parse(accessToken);
    identifyPatient({ userId, email, linkedPhoneNumber });
    return dispatch({ type: types.SET, payload: { expiresAt, userId, email, linkedPhoneNumber } });
  };

/** Removes all that the last patient's account left on this phone. */
const leaveAccount = (): Thunk<Promise<void>> => async dispatch => {
  try {
    await koloAuth.clear();
  } finally {
    void interactionAnalytics.setUserProperty('authenticated', 'false').catch(() => {});
    dispatch(resetReducer());
    await forgetAccount();
  }
};

let signingOut: Promise<unknown> | undefined;

const signOut =
  (isRefused: boolean): Thunk<Promise<unknown>> =>
  async dispatch => {
    try {
      // The tenant's page is best effort: the phone is left clean whatever becomes of it.
      triggerLogOutFlow().catch(() => {});
      if (!isRefused) await sayGoodbye();
      await dispatch(leaveAccount());
    } finally {
      signingOut = undefined;
      dispatch(loginFinished());
    }
  };

/** Signs the patient out. `isRefused`: the tenant ended the session, so no service listens to it any more. */
export const clearAuth =
  ({ isRefused = false } = {}): Thunk<Promise<unknown>> =>
  dispatch => {
    signingOut ??= dispatch(signOut(isRefused));
    return signingOut;
  };

/** Stores the tokens of the patient who signed in, after removing what another one left behind. */
export const authSet =
  (accessToken: string, refreshToken: string): Thunk<Promise<ReturnType<ReturnType<typeof showPatient>>>> =>
  async dispatch => {
    const record = recordOf(accessToken, refreshToken);
    await signingOut?.catch(() => {});
    const last = await koloAuth.getCurrent();
    if (last && last.userId !== record.userId) {
      await sayGoodbye();
      await dispatch(leaveAccount());
    }
    await koloAuth.replace(record);
    return dispatch(showPatient(record));
  };

/** Answers once the session is stored, and with nothing where that failed. */
const signInThrough =
  (flow: () => Promise<TokenAnswer | undefined>): Thunk<Promise<TokenAnswer | undefined>> =>
  async dispatch => {
    dispatch(loginStarted());
    try {
      const answer = await flow();
      if (answer) await dispatch(authSet(answer.access_token, answer.refresh_token));
      return answer;
    } catch (error) {
      crashLog.recordError(error as Error);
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

/** What comes back counts only for the record that it began with. */
const renewTokens =
  (record: AuthTokenRecord): Thunk<Promise<void>> =>
  async dispatch => {
    try {
      const answer = await getTokenFromRefreshToken(record);
      const renewed = recordOf(answer.access_token, answer.refresh_token);
      if (!(await koloAuth.renew(record, renewed))) return;
      dispatch(showPatient(renewed));
      crashLog.log('Auth session restarted');
      dispatch(loginFinished());
    } catch (error) {
      const isStored = (await koloAuth.getCurrent())?.accessToken === record.accessToken;
      if (error instanceof TokenRefusedError && isStored) {
        dispatch(clearAuth({ isRefused: true })).catch(() => {});
      }
      throw error;
    }
  };

let renewal: { from: string; end: Promise<void> } | undefined;

/**
 * One token request at a time, whoever asks: a refresh token can be spent only once.
 * None is sent where the access token that the caller found too old has been replaced by now.
 */
export const refreshAuthFromLink =
  (old?: string): Thunk<Promise<void>> =>
  async dispatch => {
    const record = await koloAuth.getCurrent();
    if (!record) throw new Error('Attempted to refresh auth, but no auth information stored!');
    if (old && record.accessToken !== old) return;
    if (renewal && renewal.from !== record.accessToken) {
      await renewal.end.catch(() => {});
      return dispatch(refreshAuthFromLink(old));
    }
    renewal ??= {
      from: record.accessToken,
      end: dispatch(renewTokens(record)).finally(() => {
        renewal = undefined;
      }),
    };
    return renewal.end;
  };

/** Without a network the patient stays signed in, with the tokens that there are. */
export const refreshAuth = (): Thunk<Promise<void>> => async dispatch => {
  try {
    await dispatch(refreshAuthFromLink());
  } catch {
    crashLog.log('Error refreshing auth session');
    await signingOut?.catch(() => {});
    const record = await koloAuth.getCurrent().catch(() => null);
    if (record) dispatch(showPatient(record));
    dispatch(loginFinished());
  }
};

/** Finds out at the start who is signed in. Where the tokens can't be read, the app starts as for a guest. */
export const initAuth = (): Thunk<Promise<void>> => async dispatch => {
  dispatch(loginStarted());
  const record = await koloAuth.getCurrent().catch(() => null);
  if (record && !(await koloAuth.isTokenValid())) {
    void dispatch(refreshAuth());
    return;
  }
  if (record) dispatch(showPatient(record));
  dispatch(loginFinished());
};
