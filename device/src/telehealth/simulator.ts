/*
 * Implements `Transport` with `fetch`: `call` posts an operation, and a successful
 * `loginWithToken` stores the token and starts the polling loop, whose events reach the listeners
 * through `emit`. A request or loop keeps the session that it began with, so `endSession` stops
 * them by marking that session as ended and putting a new one in its place. Listeners belong to no
 * session and stay across a sign-out.
 */
import { pause } from '../pause';
import { telehealthError, unavailable } from './errors';
import { withFileContents } from './simulatorFiles';
import type { SimulatorEvent, SimulatorResponse, SimulatorSession, Transport } from './transport.types';

/*
 * The client of the sandbox's simulator of the vendor's SDK: operations are requests, and events are
 * long-polled.
 */

const RETRY_PAUSE = 3000;
/** The simulator's own channel, on which the page to show is announced. */
export const PAGE_CHANNEL = 'page';

interface Session {
  token?: string;
  hasEnded: boolean;
  requests: Set<AbortController>;
}

const newSession = (): Session => ({ hasEnded: false, requests: new Set() });

let address: string | undefined;
let session = newSession();
const listeners = new Set<{ channel: string; listener: (payload: never) => void }>();

/**
 * The nested `emit` of `showPage` carries no `closesPage`, so it goes one level deep. Looping over
 * a copy keeps listeners added meanwhile out of the current event.
 */
export const emit = ({ channel, payload, closesPage }: SimulatorEvent) => {
  if (closesPage) showPage(undefined);
  for (const entry of [...listeners]) if (entry.channel === channel) entry.listener(payload as never);
};

const showPage = (page?: string) => emit({ channel: PAGE_CHANNEL, payload: page });

const post = async (own: Session, operation: string, args: unknown[]): Promise<SimulatorResponse> => {
  if (own.hasEnded) throw unavailable();
  const controller = new AbortController();
  own.requests.add(controller);
  // Not `request`: the vendor's operations may take more than a minute.
  const body = await fetch(`${address}/${operation}`, {
    method: 'POST',
    headers: {
      'content-type': 'application/json',
      ...(own.token && { authorization: `Bearer ${own.token}` }),
    },
    body: JSON.stringify(args),
    signal: controller.signal,
  })
    .then(response => response.ok && response.json())
    .catch(() => undefined);
  own.requests.delete(controller);
  // A network failure, an error status and unreadable JSON all end here. The vendor's refusals
  // don't: they arrive as a normal response with an `error`.
  if (!body || own.hasEnded) throw unavailable();
  return body;
};

/**
 * Each numeric `result` is the next cursor: after an answer of 3 the next request sends `[3]`. A
 * failed poll repeats the same cursor after the pause.
 */
const listen = async (own: Session, from: number) => {
  let cursor = from;
  while (!own.hasEnded) {
    const response = await post(own, 'events', [cursor]).catch(() => undefined);
    if (typeof response?.result === 'number') {
      cursor = response.result;
      response.events?.forEach(emit);
    } else if (!own.hasEnded) await pause(RETRY_PAUSE);
  }
};

const signIn = (own: Session, { token, cursor }: SimulatorSession) => {
  // A renewal only swaps the token, which the running loop reads at its next request. A second
  // loop would deliver events twice.
  const isListening = own.token !== undefined;
  own.token = token;
  if (!isListening) void listen(own, cursor);
};

const endSession = () => {
  session.hasEnded = true;
  for (const controller of session.requests) controller.abort();
  session = newSession();
  showPage(undefined);
};

const transport: Transport = {
  async call(operation, args) {
    if (operation === 'logOut') return endSession();
    if (operation === 'closeVisitScreens') return showPage(undefined);
    // Taken before the file is read, so a sign-out meanwhile can't move this call into the next
    // session.
    const own = session;
    const { result, error, events, page } = await post(
      own,
      operation,
      await withFileContents(operation, args),
    );
    // The timer lets the caller receive its result before the events.
    if (events) setTimeout(() => own.hasEnded || events.forEach(emit));
    if (error) throw telehealthError(error.code, error.message);
    if (page !== undefined) showPage(page);
    if (operation === 'loginWithToken') signIn(own, result as SimulatorSession);
    return result;
  },
  addListener(channel, listener) {
    const entry = { channel, listener };
    listeners.add(entry);
    return { remove: () => void listeners.delete(entry) };
  },
};

export const setSimulatorAddress = (simulatorAddress: string | undefined) => {
  address = simulatorAddress;
};

export const simulator = () => (address ? transport : undefined);
