import { useEffect, useRef } from 'react';
import { AccessibilityInfo, Animated, Platform, StyleSheet, View } from 'react-native';
import { nativeDriver } from '../nativeDriver';
import { useTheme } from '../theme';
import { themedStyles } from '../themedStyles';
import { getBorderRadiusFromToken, getSpaceFromToken } from '../tokens';
import WuiText from '../WuiText';
import type { ToastItem } from './useToastQueue';

const ENTRY_DURATION = 200;

export const Toast = ({ message, icon }: ToastItem) => {
  const { theme } = useTheme();
  const styles = getStylesWithTheme(theme);
  const entry = useRef(new Animated.Value(0)).current;

  useEffect(() => {
    Animated.timing(entry, {
      toValue: 1,
      duration: ENTRY_DURATION,
      useNativeDriver: nativeDriver,
    }).start();
  }, [entry]);

  // iOS has no live regions.
  useEffect(() => {
    if (Platform.OS === 'ios')
      AccessibilityInfo.announceForAccessibilityWithOptions(message, { queue: true });
  }, [message]);

  const rise = entry.interpolate({ inputRange: [0, 1], outputRange: [24, 0] });
  return (
    <Animated.View role="alert" style={[styles.toast, { opacity: entry, transform: [{ translateY: rise }] }]}>
      {icon && <View style={styles.icon}>{icon}</View>}
      <WuiText text={message} textVariant="font-body-1" style={styles.message} />
    </Animated.View>
  );
};

const getStylesWithTheme = themedStyles(({ border, colors, spacing, themeToken }) =>
  StyleSheet.create({
    toast: {
      flexDirection: 'row',
      alignItems: 'center',
      width: '75%',
      paddingVertical: getSpaceFromToken(spacing['space-60']),
      paddingHorizontal: getSpaceFromToken(spacing['space-80']),
      borderRadius: getBorderRadiusFromToken(border.radius['border-radius-50']),
      backgroundColor: themeToken['--color-background-surface-inverse'],
    },
    icon: { marginRight: getSpaceFromToken(spacing['space-40']) },
    message: { flex: 1, color: colors['color-text-inverse-default'] },
  }),
);
