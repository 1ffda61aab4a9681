import { nativeDriver } from '@wren/mobile-ui';
import type { ReactNode } from 'react';
import {
  Animated,
  Easing,
  Platform,
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';
import { colors, spacing } from '#/components/theme';
import { chosen } from './chosen';
import { Flex } from './Flex';
import { Text } from './Text';
import { useMotion } from './useMotion';

interface TabButtonProps extends Omit<PressableProps, 'children' | 'style'> {
  active?: boolean;
  children?: ReactNode;
  count?: number;
  style?: StyleProp<ViewStyle>;
}

const elasticIn = Easing.elastic(1);
const elasticOut = Easing.elastic(0);

/** A tab in a top tab bar. */
export const TabButton = ({ active = false, children, count, style, ...rest }: TabButtonProps) => {
  const scaleX = useMotion(Number(active), {
    duration: 300,
    easing: active ? elasticIn : elasticOut,
    useNativeDriver: nativeDriver,
  });

  return (
    <Pressable
      // In a browser the `menuitem` role is only valid inside a menu.
      role={Platform.OS === 'web' ? 'button' : 'menuitem'}
      {...chosen(active)}
      style={[styles.tab, style]}
      {...rest}
    >
      <Flex flexDirection="row" alignItems="center" paddingVertical="condensed">
        <Text variant="body1Bold" color={active ? 'textNavyBlue' : 'textNavyBlueLight'}>
          {children}
        </Text>
        {Boolean(count) && (
          <Text variant="navigation" style={styles.count}>
            {count}
          </Text>
        )}
      </Flex>
      <Animated.View style={[styles.underline, { transform: [{ scaleX }] }]} />
    </Pressable>
  );
};

const styles = StyleSheet.create({
  tab: { minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  count: { marginLeft: spacing.condensed },
  underline: {
    position: 'absolute',
    bottom: 0,
    left: 0,
    right: 0,
    borderBottomWidth: 2,
    borderColor: colors.black,
  },
});
