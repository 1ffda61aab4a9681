import { createContext, type ReactNode, useContext } from 'react';
import { kestrel } from './kestrel';
import type { BrandName, Theme } from './Theme.types';
import { wren } from './wren';

interface BrandTheme {
  theme: Theme;
  themeName: BrandName;
}

const brands: Record<BrandName, BrandTheme> = {
  kestrel: { theme: kestrel, themeName: 'kestrel' },
  wren: { theme: wren, themeName: 'wren' },
};

const ThemeContext = createContext(brands.kestrel);

/** Provides one brand's theme. */
export const ThemeProvider = ({ theme, children }: { theme: BrandName; children?: ReactNode }) => (
  <ThemeContext value={brands[theme] ?? brands.wren}>{children}</ThemeContext>
);

export const useTheme = () => useContext(ThemeContext);
