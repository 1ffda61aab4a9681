import { StyleSheet } from 'react-native';
import type { Theme } from '../theme';
import { themedStyles } from '../themedStyles';
import { getSizeFromToken, getSpaceFromToken } from '../tokens';

/** A row's padding, which the dividers align with. */
export const getDefaultPaddingList = (theme: Theme) => getSpaceFromToken(theme.spacing['space-100']);

const getDividerStyles = themedStyles(theme => {
  const inset = getDefaultPaddingList(theme);
  const line = {
    height: getSizeFromToken(theme.border.width['border-width-05']),
    backgroundColor: theme.colors['color-border-divider'],
  };
  return StyleSheet.create({
    dividerLeftRightMargin: { ...line, marginLeft: inset, marginRight: inset },
    dividerOnlyleftMargin: { ...line, marginLeft: inset },
    plain: line,
  });
});

export type DividerStyle = 'dividerLeftRightMargin' | 'dividerOnlyleftMargin';

export const getDividerStylesWithTheme = (theme: Theme, name: DividerStyle) => {
  const styles = getDividerStyles(theme);
  return styles[name] ?? styles.plain;
};
