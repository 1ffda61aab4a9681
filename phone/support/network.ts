import { randomUUID } from 'node:crypto';
import { type IncomingMessage, type RequestOptions, request } from 'node:http';
import { text } from 'node:stream/consumers';
import { serverUrl } from '../../device/src/world';
import { steer } from '../../sandbox/steering';

/** Each journey file has a world of its own. */
const worldAddress = `http://localhost:${process.env.SANDBOX_PORT}/w/${randomUUID().slice(0, 8)}`;

/** Uses Node's `http`, since the global `fetch` is Expo's and calls this. */
export const send = (address: string, options: RequestOptions = {}, body?: Uint8Array | string | null) =>
  new Promise<IncomingMessage>((resolve, reject) => {
    // No keep-alive: the sandbox closes idle connections while Jest compiles.
    const connection = { hostname: '127.0.0.1', agent: false };
    request(address.replace(serverUrl, worldAddress), { ...options, ...connection }, resolve)
      .on('error', reject)
      .end(body ?? undefined);
  });

/** The sandbox's controls, as in the browser journeys: `world.visits.all(email)`. */
export const world = steer(async (path, body) => {
  const response = await send(`${worldAddress}/${path}`, { method: 'POST' }, body);
  return { ok: response.statusCode === 200, text: () => text(response) };
});

/** Submits the identity provider's pages, and resolves with the URL that they redirect to. */
export const submitPages = async (address: string, fields: Record<string, string>) => {
  const post = { method: 'POST', headers: { 'content-type': 'application/x-www-form-urlencoded' } };
  let page = await send(address);
  for (let step = 0; step < 4 && !page.headers.location; step++) {
    const [, place = ''] = (await text(page)).match(/name="place" value="([^"]*)"/) ?? [];
    page = await send(address, post, String(new URLSearchParams({ ...fields, place })));
  }
  return page.headers.location;
};
