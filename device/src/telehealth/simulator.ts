import { request } from '../request';
import { telehealthError, unavailable } from './errors';
import { withFileContents } from './simulatorFiles';
import type { SimulatorEvent, SimulatorResponse, SimulatorSession, Transport } from './transport.types';

/* The vendor's SDK as the sandbox plays it: operations are requests, and events are long-polled. */

const RETRY_PAUSE = 3000;
/** The simulator's own channel, on which the page to show is announced. */
export const PAGE_CHANNEL = 'page';

let address: string | undefined;
let token: string | undefined;
let requests = new AbortController();
const listeners = new Set<{ channel: string; listener: (payload: never) => void }>();

export const emit = ({ channel, payload, closesPage }: SimulatorEvent) => {
  if (closesPage) showPage(undefined);
  for (const entry of [...listeners]) if (entry.channel === channel) entry.listener(payload as never);
};

const showPage = (page?: string) => emit({ channel: PAGE_CHANNEL, payload: page });

const post = async (operation: string, args: unknown[], signal: AbortSignal): Promise<SimulatorResponse> => {
  try {
    const response = await request(`${address}/${operation}`, {
      method: 'POST',
      headers: { 'content-type': 'application/json', ...(token && { authorization: `Bearer ${token}` }) },
      body: JSON.stringify(args),
      signal,
    });
    const body = await response.json();
    if (response.ok && !signal.aborted) return body;
  } catch {}
  throw unavailable();
};

const listen = async (from: number, signal: AbortSignal) => {
  let cursor = from;
  while (!signal.aborted) {
    const response = await post('events', [cursor], signal).catch(() => undefined);
    if (typeof response?.result === 'number') {
      cursor = response.result;
      response.events?.forEach(emit);
    } else if (!signal.aborted) await new Promise(resolve => setTimeout(resolve, RETRY_PAUSE));
  }
};

const startSession = (session: SimulatorSession, signal: AbortSignal) => {
  const isListening = token !== undefined;
  token = session.token;
  if (!isListening) void listen(session.cursor, signal);
};

const endSession = () => {
  requests.abort();
  requests = new AbortController();
  token = undefined;
  showPage(undefined);
};

const transport: Transport = {
  async call(operation, args) {
    if (operation === 'logOut') return endSession();
    const { signal } = requests;
    const sent = await withFileContents(operation, args);
    const { result, error, events, page } = await post(operation, sent, signal);
    if (events) setTimeout(() => signal.aborted || events.forEach(emit));
    if (error) throw telehealthError(error.code, error.message);
    if (page) showPage(page);
    if (operation === 'loginWithToken') startSession(result as SimulatorSession, signal);
    return result;
  },
  addListener(channel, listener) {
    const entry = { channel, listener };
    listeners.add(entry);
    return { remove: () => void listeners.delete(entry) };
  },
};

/** To be called before anything uses the vendor's modules. A build for real services gives no address. */
export const setTelehealthSimulator = (simulatorAddress: string | undefined) => {
  address = simulatorAddress;
};

export const simulator = () => (address ? transport : undefined);
