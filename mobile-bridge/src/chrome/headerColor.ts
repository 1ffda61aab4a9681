import { type Theme, useTheme } from '@wren/mobile-ui/src/theme';
import { AppContextType, type IAppContext, useApp } from '../contract';

const headerColor = (
  { colors }: Theme,
  {
    appContext,
    isLegacyHeaderColorsEnabled,
  }: Pick<IAppContext, 'appContext' | 'isLegacyHeaderColorsEnabled'>,
) => {
  if (appContext === AppContextType.kestrel) return colors['color-background-surface-default'];
  return colors[isLegacyHeaderColorsEnabled ? 'color-background-brand' : 'color-background-default'];
};

/** The colour of the status bar, both kinds of header, and the safe area around a screen. */
export const useHeaderColor = () => headerColor(useTheme().theme, useApp());
