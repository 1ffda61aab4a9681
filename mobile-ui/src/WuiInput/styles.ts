import { StyleSheet } from 'react-native';
import { themedStyles } from '../themedStyles';
import { getBorderRadiusFromToken, getSpaceFromToken } from '../tokens';

export const getStylesWithTheme = themedStyles(({ border, colors, spacing }) => {
  const gap = getSpaceFromToken(spacing['space-40']);
  return StyleSheet.create({
    container: { gap },
    error: {
      flexDirection: 'row',
      alignItems: 'center',
      gap,
      padding: gap,
      borderRadius: getBorderRadiusFromToken(border.radius['border-radius-20']),
      backgroundColor: colors['color-background-surface-critical-default'],
    },
    errorText: { flex: 1 },
  });
});
