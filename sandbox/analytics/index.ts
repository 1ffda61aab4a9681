import type { Context } from 'hono';
import type { Control, Routes } from '../capability';
import { perWorld, type World } from '../world';

/** The remote feature flags. For an unset one the app uses its own fallback. */
const switches = perWorld(
  (): Record<string, unknown> => ({
    oriole_appointments_enabled: 'true',
    oriole_public_scheduler_enabled: 'true',
  }),
);

interface ProductEvent {
  key: string;
  segmentation?: Record<string, unknown>;
}

/** What the product analytics service has received. */
const events = perWorld((): ProductEvent[] => []);

const takeEvents = async (world: World, c: Context) => {
  const { events: sent = '[]' } = await c.req.parseBody<Record<string, string>>();
  events(world).push(...JSON.parse(sent));
  return c.json({ result: 'Success' });
};

export const routes = {
  'GET /countly/o/sdk': (world, c) => {
    const keys: string[] = JSON.parse(c.req.query('keys') ?? '[]');
    const all = Object.entries(switches(world));
    return c.json(Object.fromEntries(keys.length ? all.filter(([key]) => keys.includes(key)) : all));
  },
  'POST /countly/i': takeEvents,
  // Tests read these two from the request log.
  'POST /analytics': (_, c) => c.body(null, 204),
  'POST /crash-log': (_, c) => c.body(null, 204),
} satisfies Routes;

export const control = {
  setSwitches: (world, values: Record<string, unknown>) => Object.assign(switches(world), values),
  events,
} satisfies Control;
