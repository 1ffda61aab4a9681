/** The raw values of all palettes, for colours that don't depend on the brand. */
export const primitives = {
  '--color-wr-onyx-2,5': '#F9FAFB',
  '--color-wr-onyx-5': '#F3F4F6',
  '--color-wr-onyx-10': '#E4E7EB',
  '--color-wr-onyx-20': '#D6D7D9',
  '--color-wr-legacy-navy-90': '#132A53',
  '--color-kestrel-blue-10': '#E5EFFF',
  '--color-kestrel-action-blue-70': '#2355EC',
  '--color-oriole-gray-90': '#2B2F36',
  '--font-weight-regular': 400,
  '--font-weight-semibold': 600,
  '--font-weight-bold': 700,
  '--font-line-height-120': 24,
} as const;
