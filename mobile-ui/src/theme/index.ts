export type { BrandName, ColorToken, TextVariant, Theme } from './Theme.types';
export { ThemeProvider as default, useTheme } from './ThemeProvider';
