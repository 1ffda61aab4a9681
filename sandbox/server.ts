/*
 * Starts the sandbox as a local HTTP server that offers the built app and the simulated services
 * on one port, and prints how to sign in. It also tells the dev server's proxy whether a given
 * request belongs to a service.
 */
import { createServer } from 'node:http';
import { getRequestListener } from '@hono/node-server';
import { Hono } from 'hono';
import { app, isService } from './app';
import { serveBuiltFiles } from './builtApp';
import { SENT_CODE } from './inbox/messages';
import { samplePatients } from './patients/data';

/**
 * Hono tries handlers in the order of registration, so the proxy's question comes first and the
 * built files come before the services.
 */
const site = new Hono()
  // Called by scripts/sandboxProxy.js for each request to the dev server.
  .get('/serves', c => c.json(isService(c.req.query('method') ?? 'GET', c.req.query('path') ?? '/')))
  .route('/', serveBuiltFiles())
  .route('/', app);
const port = Number(process.env.PORT ?? 8080);
/** Under `npm run dev` the app is at the dev server's port. */
const appPort = process.env.APP_PORT ?? port;

const server = createServer(getRequestListener(site.fetch));

server.on('error', (error: NodeJS.ErrnoException) => {
  // Only a taken port gets a friendly message, with a port ten higher, such as 8090 for 8080;
  // other errors are thrown on.
  if (error.code !== 'EADDRINUSE') throw error;
  console.error(`Port ${port} is taken. Choose another one: PORT=${port + 10} npm start`);
  process.exit(1);
});

// Binds to the loopback address, so other machines can't reach it.
server.listen(port, '127.0.0.1', () => {
  const { maximiliana, ...others } = samplePatients;
  console.log(`
The app:  http://localhost:${appPort}/
Sign in:  ${maximiliana.email}  ${maximiliana.password}
          (also ${Object.values(others)
            .map(patient => patient.email)
            .join(', ')})
Inbox:    http://localhost:${appPort}/pages/inbox  (every text message and e-mail; the SMS code is ${SENT_CODE})
`);
});
