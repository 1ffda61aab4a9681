/*
 * Answers the token requests of a policy. `exchange` checks the form, lets the handler for its
 * grant type turn it into a grant, and has tokens made for that grant. Authorization codes and
 * refresh tokens are tickets that work once, while the password grant compares directly with the
 * patient's record.
 */
import { createHash } from 'node:crypto';
import type { Context } from 'hono';
import { patientWithEmail, patientWithId } from '../patients/data';
import type { World } from '../world';
import { type Grant, rules, tokensFor } from './access';
import { PASSWORD_POLICY } from './policies';
import { read, spend } from './tickets';

type Form = Record<string, string>;
/**
 * A tuple, so that `exchange` can tell a refusal from a grant with `Array.isArray`; a grant must
 * therefore stay a plain object.
 */
type Refusal = [error: string, description: string];

const EXPIRED: Refusal = [
  'invalid_grant',
  'AADB2C90080: The provided grant has expired. Please re-authenticate and try again.',
];
const FOREIGN: Refusal = [
  'invalid_grant',
  'AADB2C90088: The provided grant has not been issued for this endpoint.',
];

/** The handler of each grant type, given the policy that the request was sent to. */
const grantTypes: Record<string, (world: World, form: Form, policy: string) => Promise<Grant | Refusal>> = {
  // Spends the code before comparing policy, client and redirect address, so a code that is sent
  // to the wrong place is used up as well.
  async authorization_code(world, { code, code_verifier = '', client_id, redirect_uri }, policy) {
    const grant = await spend<Grant & { redirectUri: string; challenge: string }>(world, 'code', code);
    if (!grant) return EXPIRED;
    if (grant.policy !== policy || grant.clientId !== client_id || grant.redirectUri !== redirect_uri)
      return FOREIGN;
    // PKCE: the SHA-256 hash of the verifier, in base64url, has to equal the challenge kept in the
    // code's ticket.
    return createHash('sha256').update(code_verifier).digest('base64url') === grant.challenge
      ? grant
      : ['invalid_grant', 'AADB2C90183: The supplied code_verifier is invalid.'];
  },

  // Unlike a code, the token is first only read, so a request with the wrong client or policy
  // doesn't use it up. The later `spend` refuses a token that was already used, which `read` alone
  // would still accept.
  async refresh_token(world, { refresh_token, client_id }, policy) {
    const grant = await read<{ azp: string; trustFrameworkPolicy: string }>(world, 'refresh', refresh_token);
    if (!grant?.sub || rules(world).refusesRefreshes) return EXPIRED;
    if (grant.azp !== client_id || grant.trustFrameworkPolicy !== policy) return FOREIGN;
    return (await spend(world, 'refresh', refresh_token))
      ? { patientId: grant.sub, policy, clientId: client_id }
      : EXPIRED;
  },

  // Another policy, an unknown user and a wrong password all get the same refusal.
  async password(world, { username = '', password, client_id }, policy) {
    const patient = patientWithEmail(world, username);
    return policy === PASSWORD_POLICY && patient?.password === password
      ? { patientId: patient.id, policy, clientId: client_id }
      : ['access_denied', 'AADB2C90225: The username or password provided in the request are invalid.'];
  },
};

/** The token endpoint of a policy. */
export const exchange = async (world: World, c: Context) => {
  const refuse = ([error, error_description]: Refusal) => c.json({ error, error_description }, 400);

  // Compares only the start, because a charset may follow the media type.
  if (!c.req.header('content-type')?.startsWith('application/x-www-form-urlencoded'))
    return refuse(['invalid_request', 'AADB2C90085: The parameters belong into a form-encoded body.']);
  const form = (await c.req.parseBody()) as Form;
  const grantOf = grantTypes[form.grant_type];
  if (!grantOf) return refuse(['unsupported_grant_type', 'AADB2C90086: The grant type isn’t supported.']);
  // Each registration has a scope of its own, which names its client.
  if (!form.client_id || !form.scope?.split(' ').some(scope => scope.includes(`/${form.client_id}/`)))
    return refuse(['invalid_scope', 'AADB2C90205: The scope doesn’t belong to the client.']);

  // Runs after the checks of type and scope, so a request that fails those leaves its code or
  // refresh token unspent.
  const grant = await grantOf(world, form, c.req.param('policy') ?? '');
  if (Array.isArray(grant)) return refuse(grant);
  if (!patientWithId(world, grant.patientId)) return refuse(EXPIRED);
  return c.json(await tokensFor(world, grant), 200, { 'cache-control': 'no-store' });
};
