/*
 * Serves the two GraphQL endpoints, host and serviceLayer, whose schemas are merged from the
 * capability folders. A request first passes refuseExtras, then a function that identifies the
 * patient from the authorization header, and finally the yoga instance, which hands world, patient
 * and address to the resolvers.
 */
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { createSchema, createYoga } from 'graphql-yoga';
import type { Context } from 'hono';
import * as capabilities from './capabilities';
import type { Capability, RequestContext, Routes } from './capability';
import { patientWithToken, resetTokenIn } from './identity/access';
import type { World } from './world';

/** An endpoint's schema and resolvers, merged from all capabilities. */
const endpoint = (name: 'host' | 'serviceLayer') =>
  createYoga<RequestContext>({
    graphqlEndpoint: '*',
    landingPage: false,
    maxRequestBodySize: false,
    schema: createSchema({
      typeDefs: readdirSync('sandbox')
        .map(folder => `sandbox/${folder}/${name}.graphql`)
        .filter(existsSync)
        .map(file => readFileSync(file, 'utf8')),
      resolvers: Object.values<Capability>(capabilities).map(capability => capability[name] ?? {}),
    }),
  });

/**
 * Both schemas are built once, on import. The folder path is relative, so the process has to start
 * in the directory that contains sandbox.
 */
const hostEndpoint = endpoint('host');
const serviceLayerEndpoint = endpoint('serviceLayer');

const addressOf = (world: World, c: Context) => new URL(c.req.url).origin + world.prefix;

/**
 * The HTTP status and the status_code in the body are separate: an expired host token gives HTTP
 * 200 with 401 inside the error.
 */
const refusal = (name: string, message: string, status = 200) =>
  Response.json(
    { data: null, errors: [{ name, message, extensions: { name, status_code: 401 } }] },
    { status },
  );

const BODY_FIELDS = ['operationName', 'query', 'variables'];

/** As strict as a gateway can be: what a client library adds by itself is refused. */
const refuseExtras =
  (serve: (world: World, c: Context) => Response | Promise<Response>) => async (world: World, c: Context) => {
    const isForm = c.req.header('content-type')?.includes('form');
    // Reads a clone, because a body can be consumed only once and yoga still needs the original. A
    // form is not parsed here, so the field check concerns JSON bodies.
    const body: object = isForm ? {} : await c.req.raw.clone().json();
    const extra = Object.keys(body).find(field => !BODY_FIELDS.includes(field));
    if (extra) return Response.json({ message: `Unknown field "${extra}"` }, { status: 400 });
    // Compares the whole header, so a list such as "application/json, text/plain" gets the 406. A
    // missing header is accepted.
    if (!['application/json', '*/*', undefined].includes(c.req.header('accept')))
      return Response.json({ message: 'Only application/json is served' }, { status: 406 });
    return serve(world, c);
  };

/** Serves guests what they may see; refuses an invalid token. */
const serveHost = async (world: World, c: Context) => {
  const authorization = c.req.header('authorization');
  const patient = authorization ? await patientWithToken(world, authorization) : undefined;
  // Tried only after the token has failed as an access token, since a password-reset token arrives
  // in the same header.
  const resetToken = authorization && !patient ? await resetTokenIn(world, authorization) : undefined;
  if (authorization && !patient && !resetToken) return refusal('TokenExpiredError', 'jwt expired');
  const sessionId = c.req.query('session_id');
  return hostEndpoint.fetch(c.req.raw, {
    world,
    patient,
    resetToken,
    sessionId,
    address: addressOf(world, c),
  });
};

/** Refuses guests, except for the sign-up. */
const serveServiceLayer = async (world: World, c: Context) => {
  if (!c.req.header('x-app-key')) return refusal('AppKeyError', 'The application key is missing', 401);
  const patient = await patientWithToken(world, c.req.header('authorization'));
  const { operationName } = (await c.req.raw.clone().json()) as { operationName?: string };
  // A sign-up has no patient yet, so resolvers behind this line must cope with an undefined
  // patient.
  if (!patient && operationName !== 'CreatePatient')
    return refusal('AuthenticationError', 'Unauthorized', 401);
  return serviceLayerEndpoint.fetch(c.req.raw, { world, patient, address: addressOf(world, c) });
};

export const routes = {
  'POST /host/graphql': refuseExtras(serveHost),
  'POST /service-layer/graphql': refuseExtras(serveServiceLayer),
} satisfies Routes;
