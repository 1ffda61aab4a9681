import { StyleSheet } from 'react-native';
import type { Theme } from '../theme';
import { themedStyles } from '../themedStyles';
import { getSpaceFromToken } from '../tokens';
import { getDefaultPaddingList } from '../WuiList';

export const getPressableStylesWithTheme = (theme: Theme, pressed: boolean) => ({
  backgroundColor: pressed ? theme.colors['color-background-surface-active'] : 'transparent',
});

export const getStylesWithTheme = themedStyles(theme => {
  const gap = getSpaceFromToken(theme.spacing['space-80']);
  return StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', padding: getDefaultPaddingList(theme) },
    start: { flex: 1, flexDirection: 'row', alignItems: 'center' },
    boxedIcon: { alignSelf: 'flex-start', marginRight: gap },
    avatar: { marginRight: gap },
    content: { flex: 1 },
    beforeIcon: { marginRight: gap },
    belowText: { marginTop: getSpaceFromToken(theme.spacing['space-20']) },
  });
});
