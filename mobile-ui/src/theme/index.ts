export type { BrandName, ColorToken, TextToken, TextVariant, Theme } from './Theme.types';
export { ThemeProvider as default, useTheme } from './ThemeProvider';
