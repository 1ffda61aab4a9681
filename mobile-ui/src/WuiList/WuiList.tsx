import { type Ref, useCallback } from 'react';
import { ActivityIndicator, FlatList, type FlatListProps, StyleSheet, View } from 'react-native';
import { useTheme } from '../theme';
import { themedStyles } from '../themedStyles';
import { getSpaceFromToken } from '../tokens';
import WuiRefreshControl from '../WuiRefreshControl';
import { type DividerStyle, getDividerStylesWithTheme } from './styles';

interface WuiListProps<Item> extends FlatListProps<Item> {
  ref?: Ref<FlatList<Item>>;
  divider?: boolean;
  dividerStyle?: DividerStyle;
  /** Shows a spinner at the top, unless the list has its own header. */
  loading?: boolean;
}

export const WuiList = <Item,>({
  divider = true,
  dividerStyle = 'dividerLeftRightMargin',
  loading = false,
  refreshing,
  onRefresh,
  ...list
}: WuiListProps<Item>) => {
  const { theme } = useTheme();
  // Memoised: a new component type would remount every divider.
  const Divider = useCallback(
    () => <View style={getDividerStylesWithTheme(theme, dividerStyle)} />,
    [theme, dividerStyle],
  );

  return (
    <FlatList
      showsVerticalScrollIndicator={false}
      // Two screens of rows above and below, where the default is ten.
      windowSize={5}
      ListHeaderComponent={
        loading ? (
          <ActivityIndicator
            aria-label="Loading"
            color={theme.colors['color-icon-brand-default']}
            style={getStylesWithTheme(theme).loading}
          />
        ) : null
      }
      ItemSeparatorComponent={divider ? Divider : undefined}
      refreshControl={
        onRefresh ? <WuiRefreshControl refreshing={Boolean(refreshing)} onRefresh={onRefresh} /> : undefined
      }
      {...list}
    />
  );
};

const getStylesWithTheme = themedStyles(({ spacing }) =>
  StyleSheet.create({ loading: { padding: getSpaceFromToken(spacing['space-20']) } }),
);
