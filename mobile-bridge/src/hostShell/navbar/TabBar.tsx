import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { useTheme } from '@wren/mobile-ui/src/theme';
import { themedStyles } from '@wren/mobile-ui/src/themedStyles';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { isTabBarShown } from './isTabBarShown';
import { TabBarItem } from './TabBarItem';

/** The host's bottom tab bar. */
export const TabBar = (props: BottomTabBarProps) => {
  const styles = getStylesWithTheme(useTheme().theme);
  if (!isTabBarShown(props.state)) return null;
  return (
    <SafeAreaView edges={['bottom', 'left', 'right']} style={styles.bar}>
      <View role="tablist" style={styles.row}>
        {props.state.routes.map(({ key }, index) => (
          <TabBarItem key={key} index={index} {...props} />
        ))}
      </View>
    </SafeAreaView>
  );
};

const getStylesWithTheme = themedStyles(({ colors, primitives }) =>
  StyleSheet.create({
    bar: {
      borderTopWidth: 1,
      borderTopColor: primitives['--color-wr-onyx-20'],
      backgroundColor: colors['color-background-surface-default'],
    },
    row: { flexDirection: 'row', height: 58 },
  }),
);
