/*
 * Plays the sign-in pages of an identity provider with authorization codes and PKCE. authorize
 * walks through a policy's steps, keeping the progress in a ticket inside the page rather than on
 * the server, and ends with a redirect that carries a short-lived code. The token route exchanges
 * that code, and the control changes the token rules that later requests read.
 */
import type { Context } from 'hono';
import { getCookie, setCookie } from 'hono/cookie';
import { html } from 'hono/html';
import type { Control, Routes } from '../capability';
import { page } from '../page';
import { knownPatient, patientWithId } from '../patients/data';
import type { World } from '../world';
import { type Grant, rules, tokensFor } from './access';
import { policies, signUp } from './policies';
import { type Place, stepPage } from './stepPage';
import { issue, read } from './tickets';
import { exchange } from './token';

const APP_RETURN = 'com.vozuridedidav.mobile://oauthredirect/';

/** Only redirects back to the app: this server's pages or the native app's scheme. */
const isOwnAddress = (c: Context, address = '') =>
  address.startsWith(APP_RETURN) ||
  (URL.canParse(address) && new URL(address).origin === new URL(c.req.url).origin);

/**
 * Needs a redirect_uri that problemWith has accepted, since new URL throws on an invalid one.
 * Existing query parameters stay, and state is returned only if the request had one.
 */
const returnTo = (c: Context, answer: Record<string, string>) => {
  const { redirect_uri, state } = c.req.query();
  const address = new URL(redirect_uri);
  for (const [name, value] of Object.entries({ ...answer, ...(state && { state }) }))
    address.searchParams.set(name, value);
  return c.redirect(address.href);
};

/**
 * Returns the first problem found. These are shown as a page, not sent by redirect, because the
 * address to return to may be the problem.
 */
const problemWith = (c: Context) => {
  const { client_id, redirect_uri, response_type, code_challenge, code_challenge_method } = c.req.query();
  if (!policies[c.req.param('policy') ?? '']) return 'AADB2C90007: The policy doesn’t exist.';
  if (!client_id) return 'AADB2C90013: The request names no client.';
  if (!isOwnAddress(c, redirect_uri)) return 'AADB2C90006: The redirect address isn’t registered.';
  if (response_type !== 'code' || code_challenge_method !== 'S256' || code_challenge?.length !== 43)
    return 'AADB2C90183: The request needs response type "code" and a code challenge of the method S256.';
  return undefined;
};

const leaving: Record<string, string> = {
  forgotten: 'AADB2C90118: The user has forgotten their password.',
  cancelled: 'AADB2C90091: The user has cancelled entering self-asserted information.',
};

/**
 * With local=signup the steps change but the policy in the path stays, and the code is issued for
 * that policy.
 */
const stepsOf = (c: Context) =>
  c.req.query('local') === 'signup' ? signUp : policies[c.req.param('policy') ?? ''];

/**
 * The path keeps one world's cookie from being sent to another. Signing out must use the same
 * path, or the browser would keep the cookie.
 */
const cookieOf = (world: World) => ({ path: `${world.prefix}/id`, httpOnly: true, sameSite: 'Lax' as const });

const authorize = async (world: World, c: Context) => {
  const problem = problemWith(c);
  if (problem) return c.html(page('This page can’t open', html`<p role="alert">${problem}</p>`), 400);
  // Checked before the method and the steps, so leaving works from any page and needs no valid
  // place.
  const left = leaving[c.req.query('leave') ?? ''];
  if (left) return returnTo(c, { error: 'access_denied', error_description: left });

  const steps = stepsOf(c);
  if (c.req.method === 'GET') {
    // The cookie only fills in the email of the last patient; the steps still have to be
    // completed.
    const known = await read(world, 'browser', getCookie(c, 'patient') ?? '');
    const email = patientWithId(world, known?.sub ?? '')?.email ?? '';
    return stepPage(world, c, steps[0], { step: 0 }, undefined, { email });
  }

  const answers = (await c.req.parseBody()) as Record<string, string>;
  const place = await read<Place>(world, 'page', answers.place);
  // Without a readable place there is no known step, so the walk starts again at the first page.
  if (!place) return stepPage(world, c, steps[0], { step: 0 }, 'The page had expired. Please start again.');
  const { step, patientId, newEmail, newPhone } = place;
  // A string is a message for the user and repeats the same step with the answers kept; an object
  // is the progress to carry on.
  const progress = steps[step].take(world, answers, { patientId, newEmail, newPhone });
  if (typeof progress === 'string') return stepPage(world, c, steps[step], place, progress, answers);
  const next = steps[step + 1];
  // Runs before the next page is shown and only once the current step has succeeded. In a policy
  // of three steps, step 2 finds no next one and goes on to issue the code.
  next?.prepare?.(world, progress);
  if (next) return stepPage(world, c, next, { ...progress, step: step + 1 });

  const { client_id, redirect_uri, code_challenge } = c.req.query();
  setCookie(
    c,
    'patient',
    await issue(world, 'browser', { sub: progress.patientId }, 24 * 3600),
    cookieOf(world),
  );
  // Ties the code to the client, address and challenge of this request, so the exchange can
  // compare them with what the app presents. The code lasts 300 seconds.
  const grant = {
    patientId: progress.patientId,
    policy: c.req.param('policy'),
    clientId: client_id,
    redirectUri: redirect_uri,
    challenge: code_challenge,
  };
  return returnTo(c, { code: await issue(world, 'code', grant, 300) });
};

const logOut = (world: World, c: Context) => {
  // A maximum age of 0 makes the browser drop the cookie at once. Tokens already issued are not
  // affected.
  setCookie(c, 'patient', '', { ...cookieOf(world), maxAge: 0 });
  const address = c.req.query('post_logout_redirect_uri');
  return address && isOwnAddress(c, address)
    ? c.redirect(address)
    : c.html(page('You are signed out', html`<p>You can close this page.</p>`));
};

export const routes = {
  'GET /id/:tenant/:policy/oauth2/v2.0/authorize': authorize,
  'POST /id/:tenant/:policy/oauth2/v2.0/authorize': authorize,
  'POST /id/:tenant/:policy/oauth2/v2.0/token': exchange,
  'GET /id/:tenant/:policy/oauth2/v2.0/logout': logOut,
} satisfies Routes;

export const control = {
  /** The tokens that a sign-in would return, without its pages. */
  issueTokens: (world, email: string, grant: Omit<Grant, 'patientId'>) =>
    tokensFor(world, { ...grant, patientId: knownPatient(world, email).id }),
  /** Sets the lifetime, in seconds, of access tokens issued from now on. */
  setTokenLifetime: (world, seconds: number) => {
    // Read when a token is issued, so earlier tokens keep their expiry.
    rules(world).lifetime = seconds;
  },
  /** Revokes all access tokens issued so far, whatever their expiry. */
  withdrawAccessTokens: world => {
    // Converted to seconds, the unit of the iat claim that patientWithToken compares it with; a
    // token issued at or before this moment is refused.
    rules(world).withdrawnUntil = Date.now() / 1000;
  },
  // Called without a value it turns the refusal on; pass false to turn it off again.
  refuseRefreshes: (world, refusesRefreshes = true) => {
    rules(world).refusesRefreshes = refusesRefreshes;
  },
} satisfies Control;
