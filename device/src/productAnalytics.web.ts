import type { ProductAnalytics } from './analytics.types';
import { REPORT_TIMEOUT, report } from './report.web';
import { storage } from './storage.web';
import { scoped } from './world.web';

interface Service {
  server: string;
  app_key: string;
  device_id: string;
}

let service: Service | undefined;
const switches = new Map<string, unknown>();
const started = new Map<string, number>();

/** This browser's device id for the service. */
const deviceId = () => {
  const name = scoped('analytics/device');
  const id = storage.get(name) ?? crypto.randomUUID();
  storage.set(name, id);
  return id;
};

const send = async (part: Record<string, unknown>) => {
  if (!service) return;
  const { server, ...who } = service;
  const entries = Object.entries(part).map(([name, value]) => [name, JSON.stringify(value)]);
  await report(
    `${server}/i`,
    new URLSearchParams({ ...who, timestamp: `${Date.now()}`, ...Object.fromEntries(entries) }),
  );
};

const sendEvent = (event: Record<string, unknown>) => send({ events: [{ count: 1, ...event }] });

export const productAnalytics: ProductAnalytics = {
  isInitialized: async () => service !== undefined,
  async initialize(server, applicationKey) {
    service = { server, app_key: applicationKey, device_id: deviceId() };
  },
  start: () => send({ begin_session: 1 }),

  recordEvent: (key, segmentation) => void sendEvent({ key, segmentation }),
  startEvent: name => void started.set(name, Date.now()),
  cancelEvent: name => void started.delete(name),
  endEvent(key) {
    const begin = started.get(key);
    if (begin === undefined) return;
    started.delete(key);
    void sendEvent({ key, dur: (Date.now() - begin) / 1000 });
  },

  setUserProperty: (name, value) => send({ user_details: { custom: { [name]: value } } }),
  setUserDetails: details => send({ user_details: details }),

  async fetchSwitch(key) {
    if (!service) return;
    const { server, ...who } = service;
    const query = new URLSearchParams({ method: 'fetch_remote_config', keys: JSON.stringify([key]), ...who });
    try {
      const response = await fetch(`${server}/o/sdk?${query}`, {
        signal: AbortSignal.timeout(REPORT_TIMEOUT),
      });
      const body: Record<string, unknown> = await response.json();
      if (key in body) switches.set(key, body[key]);
      else switches.delete(key);
    } catch {
      // keep the last value received
    }
  },
  switchValue: async key => switches.get(key),
};
