/**
 * Names the spacing steps; the `Spacing` type follows their keys.
 */
export const spacing = { base: 4, condensed: 8, standard: 16, gutter: 24, expanded: 32 };

export type Spacing = keyof typeof spacing;
