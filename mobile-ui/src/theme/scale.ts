/** Lengths in units of 16 pixels: a token's number divided by 80. Both brands share them. */
export const spacing = {
  'space-0': 0,
  'space-10': 0.125,
  'space-20': 0.25,
  'space-30': 0.375,
  'space-40': 0.5,
  'space-50': 0.625,
  'space-60': 0.75,
  'space-70': 0.875,
  'space-80': 1,
  'space-90': 1.125,
  'space-100': 1.25,
  'space-120': 1.5,
  'space-160': 2,
  'space-180': 2.25,
  'space-200': 2.5,
  'space-240': 3,
  'space-280': 3.5,
  'space-320': 4,
  'space-400': 5,
  'space-640': 8,
};

export const size = {
  'size-10': 0.125,
  'size-60': 0.75,
  'size-70': 0.875,
  'size-80': 1,
  'size-90': 1.125,
  'size-100': 1.25,
  'size-120': 1.5,
  'size-140': 1.75,
  'size-200': 2.5,
  'size-240': 3,
  'size-280': 3.5,
  'size-480': 6,
  'size-720': 9,
};

export const border = {
  radius: {
    'border-radius-10': 0.125,
    'border-radius-20': 0.25,
    'border-radius-30': 0.375,
    'border-radius-40': 0.5,
    'border-radius-50': 0.625,
    'border-radius-60': 0.75,
    'border-radius-80': 1,
    // Large enough to make any control a pill, scaled or not.
    'border-radius-full': 999,
  },
  width: {
    'border-width-05': 0.0625,
    'border-width-10': 0.125,
    'border-width-20': 0.25,
  },
};
