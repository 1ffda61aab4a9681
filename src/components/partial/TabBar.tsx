import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Icon, Text } from '#/components/base';
import { colors, hexToRgba, spacing } from '#/components/theme';
import { useAmwellMessaging } from '#/core/telehealth/amwellMessaging';

const ITEMS = [
  { glyph: 'home-logo', text: 'home' },
  { glyph: 'my-health', text: 'myHealth' },
  { glyph: 'my-account', text: 'myAccount' },
] as const;

/** A floating bar for a tab navigator that begins with the home, health and account tabs. */
const TabBar = ({ state, navigation }: Pick<BottomTabBarProps, 'state' | 'navigation'>) => {
  const { t } = useTranslation('partial-TabBar');
  const { bottom, left, right } = useSafeAreaInsets();
  const { unreadCount } = useAmwellMessaging();
  const place = { paddingBottom: bottom || SIDE, paddingLeft: left + SIDE, paddingRight: right + SIDE };

  return (
    <View style={[styles.place, place]}>
      <View role="tablist" style={styles.bar}>
        {ITEMS.slice(0, state.routes.length).map(({ glyph, text }, index) => {
          const { key, name } = state.routes[index];
          const isFocused = state.index === index;
          const color = isFocused ? 'brandPrimary' : 'textHomeGrey';

          const open = () => {
            const event = navigation.emit({ type: 'tabPress', target: key, canPreventDefault: true });
            if (!isFocused && !event.defaultPrevented) navigation.navigate(name);
          };

          return (
            <Pressable
              key={key}
              role="tab"
              aria-selected={isFocused}
              onPress={open}
              onLongPress={() => navigation.emit({ type: 'tabLongPress', target: key })}
              style={styles.item}
            >
              {text === 'myAccount' && unreadCount > 0 && <View testID="unread-dot" style={styles.dot} />}
              <Icon name={glyph} color={color} />
              <Text variant={isFocused ? 'navigationBold' : 'navigation'} color={color} lineHeight="body1">
                {t(text)}
              </Text>
            </Pressable>
          );
        })}
      </View>
    </View>
  );
};

export default TabBar;

const SIDE = 3 * spacing.base;

const styles = StyleSheet.create({
  place: { position: 'absolute', bottom: 0, left: 0, right: 0, pointerEvents: 'box-none' },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-evenly',
    padding: spacing.standard,
    paddingBottom: SIDE,
    borderRadius: 12,
    backgroundColor: hexToRgba(colors.backgroundPrimary, 0.98),
    shadowColor: colors.black,
    shadowOffset: { width: 0, height: 8 },
    shadowOpacity: 0.15,
    shadowRadius: 30,
    elevation: 50,
  },
  item: { width: '33%', minWidth: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
  dot: {
    position: 'absolute',
    top: -spacing.base,
    left: '50%',
    width: 6,
    height: 6,
    marginLeft: 10,
    borderRadius: 3,
    backgroundColor: colors.brandPrimary,
  },
});
