import { type Context, Hono } from 'hono';
import { openApp } from './builtApp';
import * as capabilities from './capabilities';
import type { Capability, Routes } from './capability';
import * as endpoints from './endpoints';
import { watch } from './traffic';
import { type World, worldOf } from './world';

const routes: Routes = Object.assign(
  {},
  endpoints.routes,
  ...Object.values<Capability>(capabilities).map(capability => capability.routes),
);

/** Runs a test's control action on a world; the body is the list of arguments. */
const steer = async (world: World, c: Context) => {
  const { capability, action } = c.req.param();
  const control = (capabilities as Record<string, Capability>)[capability]?.control?.[action];
  if (!control) return c.json({ error: `There is no /control/${capability}/${action}` }, 404);
  try {
    const answer = await control(world, ...((await c.req.json()) as never[]));
    return c.json(answer ?? null);
  } catch (error) {
    return c.json({ error: String(error) }, 400);
  }
};

/** All routes of one world, whatever prefix it is mounted under. */
const serve = (base: string) => {
  const app = new Hono().basePath(base);
  const inWorld = (answer: (world: World, c: Context) => Response | Promise<Response>) => (c: Context) =>
    answer(worldOf(c.req.param('world')), c);

  for (const [address, answer] of Object.entries(routes)) {
    const [method, path] = address.split(' ');
    app.on(method, path, (c, next) => watch(worldOf(c.req.param('world')), c, next), inWorld(answer));
  }
  app.post('/control/:capability/:action', inWorld(steer));
  app.get('/*', inWorld(openApp));
  return app;
};

/** All worlds. */
export const app = new Hono()
  .get('/w/:world', c => c.redirect(`/w/${c.req.param('world')}/`))
  .route('/', serve('/w/:world'))
  .route('/', serve('/'));

const APP_PAGES = ['/*', '/w/:world/*'];

/** Whether the sandbox handles that request itself, rather than serving the app's page. */
export const isService = (method: string, path: string) =>
  app.router.match(method, path)[0].some(([[, route]]) => !APP_PAGES.includes(route.path));
