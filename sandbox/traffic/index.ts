import type { Context, Next } from 'hono';
import { parseBody } from 'hono/utils/body';
import type { Control } from '../capability';
import { perWorld, type World } from '../world';

/** One request that the app sent to a service. */
export interface Sent {
  /** The GraphQL operation, else the path inside the world. */
  operation: string;
  method: string;
  path: string;
  query: Record<string, string>;
  headers: Record<string, string>;
  /** The variables of a GraphQL operation, else the body. */
  body: unknown;
  /** Milliseconds since the epoch. */
  at: number;
}

/** How an operation fails. Without an error, a status or a body it responds normally, only later. */
interface Fault {
  /** How many requests it affects; all by default. */
  times?: number;
  /** Milliseconds before the response. */
  delay?: number;
  /** Doesn't respond until the faults are cleared. */
  silent?: boolean;
  /** Does what was asked, but its response never arrives. */
  isAnswerLost?: boolean;
  status?: number;
  body?: unknown;
  /** One GraphQL error. */
  error?: {
    message: string;
    name?: string;
    path?: (string | number)[];
    extensions?: Record<string, unknown>;
  };
}

const requests = perWorld((): Sent[] => []);
const faults = perWorld(() => new Map<string, Fault>());
const endsOfSilence = perWorld((): (() => void)[] => []);

/**
 * Matches a request by its GraphQL operation or the end of its path: "UserAccount", "/token",
 * "/host/graphql".
 */
const matchesOperation = (operation: string, sent: Sent) =>
  sent.operation === operation || sent.path.endsWith(operation);

const keptHeaders = [
  'authorization',
  'x-app-key',
  'content-type',
  'apollographql-client-name',
  'apollographql-client-version',
];

const neverKept = ['cardNumber', 'securityCode'];

const readBody = async (request: Request): Promise<unknown> => {
  const type = request.headers.get('content-type') ?? '';
  if (!request.body) return undefined;
  if (type.includes('form')) {
    const form = await parseBody(request);
    return typeof form.operations === 'string' ? JSON.parse(form.operations) : form;
  }
  const text = await request.text();
  try {
    return JSON.parse(text, (name, value) => (neverKept.includes(name) ? undefined : value));
  } catch {
    return text;
  }
};

const describe = async (world: World, c: Context): Promise<Sent> => {
  const body = await readBody(c.req.raw.clone());
  const path = c.req.path.slice(world.prefix.length);
  const graphQL = path.endsWith('/graphql')
    ? (body as { operationName?: string; variables?: unknown } | undefined)
    : undefined;
  return {
    operation: graphQL?.operationName ?? path,
    method: c.req.method,
    path,
    query: c.req.query(),
    headers: Object.fromEntries(
      Object.entries(c.req.header()).filter(([name]) => keptHeaders.includes(name)),
    ),
    body: graphQL ? graphQL.variables : body,
    at: Date.now(),
  };
};

const takeFault = (world: World, sent: Sent) => {
  const [operation, fault] =
    [...faults(world)].find(([operation]) => matchesOperation(operation, sent)) ?? [];
  if (!operation || !fault) return undefined;
  if (fault.times !== undefined && --fault.times <= 0) faults(world).delete(operation);
  return fault;
};

/** Middleware for every service request: logs it, and applies any fault that a test has set. */
export const watch = async (world: World, c: Context, next: Next) => {
  const sent = await describe(world, c);
  requests(world).push(sent);
  const fault = takeFault(world, sent);
  if (fault?.silent) await new Promise<void>(resolve => endsOfSilence(world).push(resolve));
  if (fault?.delay) await new Promise(resolve => setTimeout(resolve, fault.delay));
  if (fault?.isAnswerLost) {
    await next();
    // Hono ignores a second response that is returned, and adds the headers of the first to one that is set.
    c.res = undefined;
    c.res = Response.json({}, { status: 504 });
    return;
  }
  if (!fault || !(fault.error || fault.status || fault.body)) return next();
  const body = fault.body ?? (fault.error ? { data: null, errors: [fault.error] } : {});
  return Response.json(body, { status: fault.status ?? 200 });
};

export const control = {
  /** Makes an operation fail, replacing any earlier fault for it. */
  fail: (world, operation: string, fault: Fault) => void faults(world).set(operation, fault),
  /** Clears all faults. */
  repair: world => {
    faults(world).clear();
    for (const end of endsOfSilence(world).splice(0)) end();
  },
  /** What the app sent, oldest first. */
  requests: (world, operation?: string) =>
    requests(world).filter(sent => !operation || matchesOperation(operation, sent)),
} satisfies Control;
