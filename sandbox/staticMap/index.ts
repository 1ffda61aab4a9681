/*
 * Draws static map images: it checks the query as the map service would, has townSvg invent a town
 * for the centre, and converts the drawing to a PNG.
 */
import type { Routes } from '../capability';
import { townSvg } from './town';

/** The map service's limits. */
const MAX_SIDE = 640;
const MAX_SCALE = 2;

export const routes = {
  'GET /maps/api/staticmap': async (_, c) => {
    const { key, center = '', zoom = '', size = '', scale } = c.req.query();
    if (!key) return c.text('You must use an API key to authenticate each request.', 403);
    // "33.4,-111.9", "14" and "600x300" pass; a fractional zoom or a side of 0 doesn't.
    const isValid =
      /^-?[\d.]+,-?[\d.]+$/.test(center) && /^\d+$/.test(zoom) && /^[1-9]\d*x[1-9]\d*$/.test(size);
    if (!isValid) return c.text("Invalid request. Invalid 'center', 'zoom' or 'size' parameter.", 400);

    // Each side is capped on its own, so 1000x300 becomes 640x300.
    const [width, height] = size.split('x').map(side => Math.min(Number(side), MAX_SIDE));
    // A PNG, since native `Image` can't show SVG. Lazy-loaded to keep the sandbox's start fast.
    const { default: sharp } = await import('sharp');
    // At a density of 72 one SVG unit is one pixel; scale 2 doubles that, so 640 units give 1280
    // pixels. A missing or zero scale counts as 1.
    const png = await sharp(Buffer.from(townSvg(center, Number(zoom), width, height)), {
      density: 72 * Math.min(Number(scale) || 1, MAX_SCALE),
    })
      .png()
      .toBuffer();
    return c.body(new Uint8Array(png), 200, { 'content-type': 'image/png' });
  },
} satisfies Routes;
