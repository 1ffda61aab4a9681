import { readFile } from 'node:fs/promises';
import { serveStatic } from '@hono/node-server/serve-static';
import { type Context, Hono } from 'hono';
import type { World } from './world';

/** The production build, and the build with the developer pages. */
const BUILDS = ['dist/web', 'dist/dev'];

/** Serves the builds' files. Their names contain a hash, so they are immutable. */
export const serveBuiltFiles = () => {
  const files = new Hono();
  const onFound = (_: string, c: Context) => c.header('cache-control', 'public, max-age=31536000, immutable');
  for (const path of ['/_expo/*', '/assets/*']) {
    for (const build of BUILDS) {
      // A build may finish after the server has started.
      files.use(path, serveStatic({ root: '.', rewriteRequestPath: file => `/${build}${file}`, onFound }));
    }
    files.get(path, c => c.notFound());
  }
  return files;
};

/** Serves the app's page for every URL that no other route handles. */
export const openApp = async (world: World, c: Context) => {
  const isDevelopers = c.req.path.startsWith(`${world.prefix}/dev/`);
  try {
    const start = await readFile(`${isDevelopers ? 'dist/dev' : 'dist/web'}/index.html`, 'utf8');
    return c.html(start, 200, { 'cache-control': 'no-cache' });
  } catch {
    return c.text('The app isn’t built yet: run "npm run build".', 503);
  }
};
