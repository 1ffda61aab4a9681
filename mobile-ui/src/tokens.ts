/** Pixels per theme length unit. */
const UNIT = 16;

const inPixels = (token: number) => token * UNIT;

export const getSpaceFromToken = inPixels;
export const getSizeFromToken = inPixels;
export const getBorderRadiusFromToken = inPixels;
