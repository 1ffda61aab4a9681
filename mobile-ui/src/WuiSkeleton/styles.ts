import { StyleSheet } from 'react-native';
import { themedStyles } from '../themedStyles';
import { getSizeFromToken, getSpaceFromToken } from '../tokens';

export const getStylesWithTheme = themedStyles(({ size, spacing }) => {
  const square = (token: keyof typeof size) => ({
    width: getSizeFromToken(size[token]),
    height: getSizeFromToken(size[token]),
  });
  const gap = getSpaceFromToken(spacing['space-100']);

  return StyleSheet.create({
    textBar: { height: getSpaceFromToken(spacing['space-80']) },
    smallAvatar: square('size-240'),
    largeAvatar: square('size-480'),
    block: { ...square('size-240'), marginRight: gap },
    smallBlock: { ...square('size-120'), marginRight: gap },
    row: { flexDirection: 'row' },
    column: { flex: 1 },
    columnBeforeValue: { flex: 1, marginRight: gap },
    label: { marginRight: 'auto' },
    belowLine: { marginBottom: getSpaceFromToken(spacing['space-60']) },
    belowInfoRow: { marginBottom: getSpaceFromToken(spacing['space-160']) },
    belowRow: { marginBottom: getSpaceFromToken(spacing['space-200']) },
  });
});
