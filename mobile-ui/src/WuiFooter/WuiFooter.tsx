import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTheme } from '../theme';
import { themedStyles } from '../themedStyles';
import { getSizeFromToken, getSpaceFromToken } from '../tokens';

/** A screen's footer above the safe area, for its main action. */
export const WuiFooter = ({ children }: { children?: ReactNode }) => {
  const { theme } = useTheme();
  const { bottom } = useSafeAreaInsets();

  return <View style={[getStylesWithTheme(theme).footer, { marginBottom: bottom }]}>{children}</View>;
};

const getStylesWithTheme = themedStyles(({ border, colors, spacing }) =>
  StyleSheet.create({
    footer: {
      paddingHorizontal: getSpaceFromToken(spacing['space-100']),
      paddingVertical: getSpaceFromToken(spacing['space-80']),
      borderTopWidth: getSizeFromToken(border.width['border-width-05']),
      borderColor: colors['color-border-divider'],
      backgroundColor: colors['color-background-surface-default'],
    },
  }),
);
