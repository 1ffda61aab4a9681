/*
 * Draws an SVG street map from hashes of the centre instead of real data, so it needs no stored
 * state. A square grid of blocks around the middle is covered by a river and two avenues, and the
 * whole is turned by a small angle.
 */
import { createHash } from 'node:crypto';

const STREET_WIDTH = 4;
const COLORS = {
  street: '#FFFFFF',
  block: '#EEECE6',
  shops: '#F8EFDC',
  park: '#C6E8C9',
  water: '#A6D4F2',
  avenue: '#FCE29A',
  avenueEdge: '#EDBF55',
};

/** An invented town, always the same for one centre: blocks, parks, a river and two avenues. */
export const townSvg = (center: string, zoom: number, width: number, height: number) => {
  // The first byte of the hash gives a number from 0 up to but not including 1. The zoom isn't
  // part of it, so a block keeps its kind when the zoom changes.
  const random = (name: string) => createHash('md5').update(`${center} ${name}`).digest()[0] / 256;
  // The distance between streets: 36 at zoom 14, 54 at 15, and never outside 20 to 90.
  const pitch = Math.min(90, Math.max(20, 36 * 1.5 ** (zoom - 14)));
  // Half the diagonal, so the grid still fills the corners when it is turned.
  const reach = Math.hypot(width, height) / 2;
  const count = Math.ceil(reach / pitch);
  const steps = Array.from({ length: 2 * count }, (_, index) => index - count);

  const block = (column: number, row: number) => {
    const kind = random(`${column} ${row}`);
    const fill = kind < 0.08 ? COLORS.park : kind < 0.22 ? COLORS.shops : COLORS.block;
    const side = pitch - STREET_WIDTH;
    // A long block also covers the street to its right; the next block is drawn over the rest.
    const length = kind > 0.75 ? side + pitch : side;
    return `<rect x="${column * pitch + STREET_WIDTH / 2}" y="${row * pitch + STREET_WIDTH / 2}" width="${length}" height="${side}" rx="2" fill="${fill}"/>`;
  };
  const line = (path: string, color: string, thickness: number) =>
    `<path d="${path}" fill="none" stroke="${color}" stroke-width="${thickness}"/>`;

  const riverX = (random('bank') < 0.5 ? -1 : 1) * width * 0.35;
  const river = `M${riverX} ${-reach}Q${riverX + 70} ${-reach / 2} ${riverX} 0T${riverX} ${reach}`;
  // The upright avenue is two blocks from the middle, on the side away from the river.
  const avenues = `M${-reach} 0H${reach}M${-Math.sign(riverX) * 2 * pitch} ${-reach}V${reach}`;

  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">
    <rect width="${width}" height="${height}" fill="${COLORS.street}"/>
    <g transform="translate(${width / 2} ${height / 2}) rotate(${random('angle') * 40 - 20})">
      ${steps.flatMap(row => steps.map(column => block(column, row))).join('')}
      ${line(river, COLORS.park, 26)}${line(river, COLORS.water, 14)}
      ${line(avenues, COLORS.avenueEdge, 8)}${line(avenues, COLORS.avenue, 6)}
    </g>
  </svg>`;
};
