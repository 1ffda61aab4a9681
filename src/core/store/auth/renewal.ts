import { crashLog } from '@wren/device';
import { getTokenFromRefreshToken, inTime, TokenRefusedError } from '#/core/session/tokenRequests';
import { type AuthTokenRecord, AuthUtil, koloAuth, recordOf } from '#/core/session/tokenStore';
import type { Thunk } from '#/core/store/global';
import { showPatient } from './showPatient';
import { whenSignedIn } from './signIn';
import { clearAuth, whenSignedOut } from './signOut';
import { loginFinished, loginStarted } from './types';

/** The result is stored only if the record that it renews is still current. */
const renewTokens =
  (record: AuthTokenRecord): Thunk<Promise<void>> =>
  async dispatch => {
    try {
      const tokens = await getTokenFromRefreshToken(record);
      // A provider that doesn't rotate refresh tokens sends none.
      const renewed = recordOf(tokens.access_token, tokens.refresh_token || record.refreshToken);
      if (!(await koloAuth.renew(record, renewed))) return;
      dispatch(showPatient(renewed));
      crashLog.log('Auth session restarted');
      dispatch(loginFinished());
    } catch (error) {
      // A patient who is unlocking the app gets a new session in place of the refused one.
      if (error instanceof TokenRefusedError) await whenSignedIn();
      const isStored = (await koloAuth.getCurrent())?.accessToken === record.accessToken;
      if (error instanceof TokenRefusedError && isStored) dispatch(clearAuth()).catch(() => {});
      throw error;
    }
  };

/** The renewals under way by access token. They go on after callers that have waited too long. */
const renewals = new Map<string, Promise<void>>();

/** A refresh token is single-use, so a second caller joins the request under way. */
const renewOnce =
  (record: AuthTokenRecord): Thunk<Promise<void>> =>
  dispatch => {
    const underWay = renewals.get(record.accessToken);
    if (underWay) return underWay;
    const renewal = dispatch(renewTokens(record)).finally(() => renewals.delete(record.accessToken));
    renewals.set(record.accessToken, renewal);
    return renewal;
  };

/** Skips the request if the caller's expired access token has already been replaced. */
export const refreshAuthFromLink =
  (old?: string): Thunk<Promise<void>> =>
  async dispatch => {
    const record = await koloAuth.getCurrent();
    if (!record) throw new Error('Attempted to refresh auth, but no auth information stored!');
    if (old && record.accessToken !== old) return;
    return inTime(dispatch(renewOnce(record)));
  };

/** Offline, the patient stays signed in with the existing tokens. */
export const refreshAuth = (): Thunk<Promise<void>> => async dispatch => {
  try {
    await dispatch(refreshAuthFromLink());
  } catch {
    crashLog.log('Error refreshing auth session');
    await whenSignedOut();
    const record = await koloAuth.getCurrent().catch(() => null);
    if (record) dispatch(showPatient(record));
    dispatch(loginFinished());
  }
};

/**
 * Restores the session at launch, before refreshing expired tokens. If they can't be read, the app starts as
 * a guest.
 */
export const initAuth = (): Thunk<Promise<void>> => async dispatch => {
  dispatch(loginStarted());
  const record = await koloAuth.getCurrent().catch(() => null);
  if (record) dispatch(showPatient(record));
  if (record && !AuthUtil.checkIsTokenValid(record)) void dispatch(refreshAuth());
  else dispatch(loginFinished());
};
