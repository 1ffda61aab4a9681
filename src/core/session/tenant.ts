/*
 * Defines the tenant's policies, the app's two client registrations and the addresses of the
 * tenant's endpoints. A registration keeps a client id together with its scope, so that callers
 * can't mix the two. New sign-ins pick a registration by flag, while a token already issued is
 * matched by its client id.
 */
import { webSession } from '@wren/device';
import { settings } from '#/core/settings';

const { tenantId, clientId, clientIdV2, scope, scopeV2 } = settings.identity;

export const B2C_SIGN_UP_SIGN_IN_POLICY = 'B2C_1A_signup_signin_rebrand';
export const B2C_SIGN_IN_MFA_TWILIO_POLICY = 'B2C_1A_TWILIO_MFA_SIGNIN_REBRAND';
export const B2C_SIGN_IN_STANDARD_POLICY = 'B2C_1A_STANDARD_SIGNIN_REBRAND';
export const B2C_SIGN_UP_POLICY = 'B2C_1A_signup_rebrand';
export const B2C_PASSWORD_RESET_POLICY = 'B2C_1A_PasswordReset_rebrand';
export const B2C_UPDATE_EMAIL_ADDRESS_POLICY = 'B2C_1A_update_sigin_email_rebrand';
export const B2C_UPDATE_PHONE_NUMBER_POLICY = 'B2C_1A_update_linked_phone_number_rebrand';
export const B2C_SIGN_IN_STANDARD_ROPC_POLICY = 'B2C_1A_standard_signin_ropc_rebrand';

export const B2C_REDIRECT_URL = webSession.redirectUri;

/** One of the app's two client registrations with the tenant. */
interface Registration {
  client_id: string;
  scope: string;
}

/**
 * In OpenID Connect, `openid` marks the request as a sign-in and `offline_access` asks for a
 * refresh token.
 */
const scopes = (own: string) => `openid offline_access ${own}`;
const first: Registration = { client_id: clientId, scope: scopes(scope) };
const second: Registration = { client_id: clientIdV2, scope: scopes(scopeV2) };

export const registrationFor = (signUpV2: boolean) => (signUpV2 ? second : first);

/**
 * Gives undefined for a missing or unknown client id, which leaves the fallback to the caller.
 */
export const registrationOfClient = (client?: string) =>
  [first, second].find(registration => registration.client_id === client);

/**
 * The policy is part of the path, as in `B2C_1A_signup_rebrand/oauth2/v2.0/token`, so each policy
 * has its own endpoints.
 */
export const endpointUrl = (policy: string, endpoint: 'authorize' | 'token' | 'logout') =>
  `${settings.identity.address}/${tenantId}/${policy}/oauth2/v2.0/${endpoint}`;
