import { readFile } from 'node:fs/promises';
import type { Routes } from '../capability';

const CUTS = ['400Regular', '700Bold'];

/** The font of `page.css` is the app's, from the same package. */
export const routes = {
  'GET /fonts/:cut': async (_, c) => {
    const cut = c.req.param('cut') ?? '';
    if (!CUTS.includes(cut)) return c.notFound();
    const font = await readFile(`node_modules/@expo-google-fonts/poppins/${cut}/Poppins_${cut}.ttf`);
    return c.body(font, 200, { 'content-type': 'font/ttf', 'cache-control': 'max-age=3600' });
  },
} satisfies Routes;
