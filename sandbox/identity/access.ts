import { type Patient, patientWithId } from '../patients/data';
import { perWorld, type World } from '../world';
import { issue, read } from './tickets';

export interface Grant {
  patientId: string;
  policy: string;
  clientId: string;
}

/** The tenant's current token settings. */
export const rules = perWorld(() => ({ lifetime: 3600, refusesRefreshes: false, withdrawnUntil: 0 }));

/** The token endpoint's response. */
export const tokensFor = async (world: World, { patientId, policy, clientId }: Grant) => {
  const { lifetime } = rules(world);
  const { email, phone } = patientWithId(world, patientId) ?? {};
  const about = { sub: patientId, trustFrameworkPolicy: policy, azp: clientId, aud: clientId };
  return {
    access_token: await issue(world, 'access', { ...about, email, linkedPhoneNumber: phone }, lifetime),
    refresh_token: await issue(world, 'refresh', about, 14 * 24 * 3600),
    token_type: 'Bearer',
    expires_in: lifetime,
  };
};

const lastCaller = perWorld((): { patient?: Patient } => ({}));

/** The patient whose app made the last request, for pages that the app opens without a session. */
export const patientAtApp = (world: World) => lastCaller(world).patient;

/** The owner of this access token; undefined if it is forged, expired or revoked. */
export const patientWithToken = async (world: World, authorization = '') => {
  const claims = await read(world, 'access', authorization.replace(/^Bearer /, ''));
  if (!claims?.sub || !claims.iat || claims.iat <= rules(world).withdrawnUntil) return undefined;
  const patient = patientWithId(world, claims.sub);
  lastCaller(world).patient = patient;
  return patient;
};

/** The header's token, if it is that of a password-reset link and hasn't expired. */
export const resetTokenIn = async (world: World, authorization: string) => {
  const token = authorization.replace(/^Bearer /, '');
  return (await read(world, 'passwordReset', token)) && token;
};
