/*
 * Turns a stored token record into the signed-in patient: the claims parsed from the access token
 * go to the analytics services and into the auth slice. The store is updated at once, without
 * waiting for analytics.
 */
import { crashLog, interactionAnalytics } from '@wren/device';
import { setUserAttributes, setUserId, whenReady } from '#/core/analytics/countly';
import { type AuthTokenRecord, AuthUtil, type Claims } from '#/core/session/tokenStore';
import { settings } from '#/core/settings';
import type { Thunk } from '#/core/store/global';
import { type SetAction, types } from './types';

/** Identifies the user to the analytics services. Fire and forget: it can't fail a sign-in. */
const identifyPatient = async ({ userId, email, linkedPhoneNumber }: Claims) => {
  void interactionAnalytics.setUserId(userId);
  void interactionAnalytics.setUserProperty('authenticated', 'true');
  if (email.includes(settings.testMailDomain))
    void interactionAnalytics.setUserProperty('environment', 'dev');
  void crashLog.setUserId(userId);
  // Only the Countly calls below need this wait; the other services have been told by then.
  await whenReady();
  void setUserId(userId);
  void setUserAttributes({ email, phone: linkedPhoneNumber });
};

/** Puts the stored record's patient into the store. */
export const showPatient =
  ({ accessToken }: AuthTokenRecord): Thunk<SetAction> =>
  dispatch => {
    const claims = AuthUtil.parse(accessToken);
    void identifyPatient(claims);
    // Picks the four fields by name, so any other claim stays out of the store.
    const { expiresAt, userId, email, linkedPhoneNumber } = claims;
    return dispatch({ type: types.SET, payload: { expiresAt, userId, email, linkedPhoneNumber } });
  };
