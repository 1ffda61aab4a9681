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

interface UserDetails {
  custom?: Record<string, unknown>;
  [detail: string]: unknown;
}

/** What the product analytics service has received. */
const told = perWorld(() => ({ events: [] as ProductEvent[], userDetails: {} as UserDetails }));

/** Form bodies carry objects as JSON strings; JSON bodies carry them directly. */
const recordOf = <T>(value: unknown, otherwise: T): T =>
  typeof value === 'string' ? JSON.parse(value) : ((value as T) ?? otherwise);

const hear = async (world: World, c: Context) => {
  const isForm = c.req.header('content-type')?.includes('form');
  const { events, user_details } = isForm ? await c.req.parseBody() : JSON.parse(await c.req.text());
  told(world).events.push(...recordOf<ProductEvent[]>(events, []));
  const { userDetails } = told(world);
  const { custom, ...details } = recordOf<UserDetails>(user_details, {});
  Object.assign(userDetails, details, { custom: { ...userDetails.custom, ...custom } });
  return c.json({ result: 'Success' });
};

export const routes = {
  'GET /countly/o/sdk': (world, c) => {
    const keys: string[] = JSON.parse(c.req.query('keys') ?? '[]');
    const all = Object.entries(switches(world));
    return c.json(Object.fromEntries(keys.length ? all.filter(([key]) => keys.includes(key)) : all));
  },
  'POST /countly/i': hear,
  // Tests read these two from the request log.
  'POST /analytics': (_, c) => c.body(null, 204),
  'POST /crash-log': (_, c) => c.body(null, 204),
} satisfies Routes;

export const control = {
  setSwitches: (world, values: Record<string, unknown>) => Object.assign(switches(world), values),
  told,
} satisfies Control;
