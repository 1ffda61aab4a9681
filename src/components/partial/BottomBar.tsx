import { KEYBOARD_HIDE, KEYBOARD_SHOW } from '@wren/mobile-ui';
import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Keyboard, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { defaultTheme } from '#/components/theme';

export interface BottomBarProps {
  isTransparent?: boolean;
  addBottomSafeAreaPadding?: boolean;
  style?: StyleProp<ViewStyle>;
}

const KEYBOARD_TIME = 180;

/** Reserves the bottom safe area while the keyboard is hidden. */
const SafeAreaSpacer = () => {
  const { bottom } = useSafeAreaInsets();
  const [height] = useState(() => new Animated.Value(bottom));

  useEffect(() => {
    const moveTo = (toValue: number) => () =>
      Animated.timing(height, { toValue, duration: KEYBOARD_TIME, useNativeDriver: false }).start();
    height.setValue(Keyboard.isVisible() ? 0 : bottom);
    const subscriptions = [
      Keyboard.addListener(KEYBOARD_SHOW, moveTo(0)),
      Keyboard.addListener(KEYBOARD_HIDE, moveTo(bottom)),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, [bottom, height]);

  return <Animated.View style={{ height }} />;
};

/** The container of a screen's bottom actions. */
export const BottomBar = ({
  isTransparent,
  addBottomSafeAreaPadding = true,
  style,
  children,
}: BottomBarProps & { children: ReactNode }) => (
  <View style={[styles.bar, isTransparent && styles.transparent, style]}>
    {children}
    {addBottomSafeAreaPadding && <SafeAreaSpacer />}
  </View>
);

const { colors, shadows, spacing } = defaultTheme;

const styles = StyleSheet.create({
  bar: { padding: spacing.standard, backgroundColor: colors.backgroundSecondary, ...shadows.large },
  transparent: { backgroundColor: colors.transparent, elevation: 0, shadowColor: colors.transparent },
});
