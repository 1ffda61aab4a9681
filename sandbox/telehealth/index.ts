/*
 * Connects the simulator to the sandbox's server: a GraphQL part that tells about coupons and
 * issues the sign-in token, and one HTTP route for the module's operations. A request names its
 * operation in the path and carries the arguments as a JSON list. `perform` finds the session,
 * then the handler, and the route turns the result or a `Refusal` into JSON. Handlers add events
 * and a page through the shared `response` object.
 */
import type { Context } from 'hono';
import type { Resolvers, Routes } from '../capability';
import { signedIn } from '../refusals';
import type { World } from '../world';
import { accountOf, practiceOf } from './account';
import { type Call, Refusal, refuse, type SimulatorResponse } from './contract';
import { eventsSince, visitEvent } from './events';
import { healthOperations } from './operations/health';
import { messageOperations } from './operations/messages';
import { patientOperations } from './operations/patient';
import { paymentOperations } from './operations/payment';
import { pharmacyOperations } from './operations/pharmacies';
import { providerOperations } from './operations/providers';
import { visitOperations } from './operations/visit';
import { pageRoutes } from './pages';
import { loginWithToken, sessionOf, tokenFor } from './signIn';

export { control } from './control';

export const host = {
  Query: { amwellCouponEnabled: (_, __, { world }) => String(practiceOf(world).takesCoupons) },
  Mutation: {
    createAmWellAuthToken: async (_, __, asked) => ({
      token: await tokenFor(asked.world, signedIn(asked)),
      errors: [],
    }),
  },
} satisfies Resolvers;

/**
 * The handlers take different arguments, hence `never[]`. If two groups had an operation of the
 * same name, the later one would win.
 */
const operations: Record<string, ((call: Call, ...args: never[]) => unknown) | undefined> = {
  ...patientOperations,
  ...providerOperations,
  ...healthOperations,
  ...pharmacyOperations,
  ...paymentOperations,
  ...visitOperations,
  ...messageOperations,
};

/**
 * Rejects with a `Refusal` when the call can't be served. `response` comes from the caller, so
 * fields set before a refusal still reach the app.
 */
const perform = async (world: World, c: Context, response: Call['response']): Promise<SimulatorResponse> => {
  const name = c.req.param('operation') ?? '';
  const args = await c.req.json<never[]>();
  // Signing in has to come before the session lookup, as there is no session yet.
  if (name === 'loginWithToken') return { result: await loginWithToken(world, args[0]) };

  const session = await sessionOf(world, c.req.header('authorization'));
  // Polling is answered before the check for a lapsed session, so a lapsed app still receives its
  // events.
  if (session && name === 'events') return eventsSince(session.patient, args[0]);
  if (!session || session.hasLapsed) {
    // Must be set before `refuse`, which throws.
    response.events = [visitEvent({ eventName: 'authExpired' })];
    return refuse('UNAUTHORIZED', 'Your virtual care session has expired. Please try again.');
  }

  const operation = operations[name] ?? refuse('UNKNOWN_OPERATION', `There is no operation ${name}.`);
  const { patient } = session;
  const address = new URL(c.req.url).origin + world.prefix;
  return {
    result: await operation({ world, patient, account: accountOf(patient), address, response }, ...args),
  };
};

export const routes = {
  ...pageRoutes,
  /** The body is the list of arguments. A refusal has the status 200, since browsers log every error status. */
  'POST /telehealth/:operation': async (world, c) => {
    // Created outside `perform` so that it outlives a refusal.
    const response: Call['response'] = {};
    const outcome = await perform(world, c, response).catch(error => {
      // Only refusals become an answer; other errors go on to the server's own handling.
      if (!(error instanceof Refusal)) throw error;
      return { error: { code: error.code, message: error.message } };
    });
    return Response.json({ ...outcome, ...response });
  },
} satisfies Routes;
