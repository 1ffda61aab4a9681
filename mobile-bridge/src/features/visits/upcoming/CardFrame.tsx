/*
 * Wraps its children in a padded, rounded box whose look depends on the app context. The theme
 * supplies the spacing and colors, and the context decides between an outline and a fill.
 */
import { getBorderRadiusFromToken, getSpaceFromToken, themedStyles, useTheme } from '@wren/mobile-ui';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppContextType, useApp } from '../../../contract';

/** A home screen card in the brand's style. */
export const CardFrame = ({ children }: { children: ReactNode }) => {
  const { appContext } = useApp();
  const styles = getStylesWithTheme(useTheme().theme);
  // Kestrel gets a surface color with a thin border; any other context gets the filled look
  // without a border.
  const look = appContext === AppContextType.kestrel ? styles.outlined : styles.filled;
  return <View style={[styles.card, look]}>{children}</View>;
};

const getStylesWithTheme = themedStyles(({ border, colors, spacing }) =>
  StyleSheet.create({
    card: {
      padding: getSpaceFromToken(spacing['space-80']),
      gap: getSpaceFromToken(spacing['space-60']),
      borderRadius: getBorderRadiusFromToken(border.radius['border-radius-60']),
    },
    outlined: {
      backgroundColor: colors['color-background-surface-default'],
      borderColor: colors['color-border-secondary-default'],
      borderWidth: 1,
    },
    filled: { backgroundColor: colors['color-background-fill-info-default'] },
  }),
);
