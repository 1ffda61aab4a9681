import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { useTheme } from '@wren/mobile-ui/src/theme';
import { themedStyles } from '@wren/mobile-ui/src/themedStyles';
import { getSizeFromToken } from '@wren/mobile-ui/src/tokens';
import WuiText from '@wren/mobile-ui/src/WuiText';
import { Pressable, StyleSheet, View } from 'react-native';
import { AnalyticSegmentSource, BottomNavBarEventName, useAnalytics } from '../../analytics';
import { AppContextType, useApp } from '../../contract';

interface TabBarItemProps extends BottomTabBarProps {
  index: number;
}

const ICON_SIZE = 28;

/** One tab: its icon with the unread dot, and its label. */
export const TabBarItem = ({ state, descriptors, navigation, index }: TabBarItemProps) => {
  const route = state.routes[index];
  const { options } = descriptors[route.key];
  const isFocused = state.index === index;
  const { theme } = useTheme();
  const { colors, primitives } = theme;
  const styles = getStylesWithTheme(theme);
  const isKestrel = useApp().appContext === AppContextType.kestrel;
  const recordEvent = useAnalytics();

  const title = options.title ?? route.name;
  const label = options.tabBarLabel ?? title;
  const badge = options.tabBarBadge;
  const hasDot = typeof badge === 'string' || (badge ?? 0) > 0;
  const color = colors[isFocused ? 'color-text-link-active' : 'color-text-secondary'];
  const focusedWeight = primitives[isKestrel ? '--font-weight-bold' : '--font-weight-semibold'];

  const press = () => {
    const event = navigation.emit({ type: 'tabPress', target: route.key, canPreventDefault: true });
    if (isFocused || event.defaultPrevented) return;
    if (label === 'Messages') {
      recordEvent(BottomNavBarEventName.clickInbox, { source: AnalyticSegmentSource.sharedBottomNavBar });
    }
    navigation.navigate(route.name, route.params);
  };

  return (
    <Pressable
      role="tab"
      aria-selected={isFocused}
      aria-label={options.tabBarAccessibilityLabel}
      testID={options.tabBarButtonTestID}
      onPress={press}
      onLongPress={() => navigation.emit({ type: 'tabLongPress', target: route.key })}
      style={styles.item}
    >
      {isFocused && <View style={styles.indicator} />}
      <View style={styles.icon}>
        <View style={styles.iconBox}>
          {options.tabBarIcon?.({ focused: isFocused, color, size: ICON_SIZE })}
        </View>
        {hasDot && <View testID="unread-dot" style={styles.dot} />}
      </View>
      {typeof label === 'function' ? (
        label({ focused: isFocused, color, position: 'below-icon', children: title })
      ) : (
        <WuiText
          textVariant="font-caption"
          allowFontScaling={false}
          text={label}
          style={{
            color: colors[isFocused ? 'color-text-link-default' : 'color-text-secondary'],
            fontWeight: isFocused ? focusedWeight : primitives['--font-weight-regular'],
          }}
        />
      )}
    </Pressable>
  );
};

const getStylesWithTheme = themedStyles(({ colors, size }) =>
  StyleSheet.create({
    item: { flex: 1, alignItems: 'center' },
    indicator: {
      position: 'absolute',
      top: -1,
      width: 42,
      height: 3,
      borderBottomLeftRadius: 2,
      borderBottomRightRadius: 2,
      backgroundColor: colors['color-text-link-default'],
    },
    icon: { width: getSizeFromToken(size['size-240']), marginTop: 5, alignItems: 'center' },
    iconBox: {
      width: getSizeFromToken(size['size-140']),
      height: getSizeFromToken(size['size-140']),
      alignItems: 'center',
      justifyContent: 'center',
    },
    dot: {
      position: 'absolute',
      top: 0,
      right: 0,
      width: 6,
      height: 6,
      borderRadius: 8,
      backgroundColor: colors['color-icon-critical'],
    },
  }),
);
