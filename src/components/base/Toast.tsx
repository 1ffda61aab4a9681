import { type ReactNode, useEffect } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { colors, defaultTheme, spacing } from '#/components/theme';
import { useSetAccessibilityFocus } from '#/core/accessibility';
import { Flex, type FlexProps } from './Flex';
import { type GlyphName, Icon } from './Icon';
import { Text } from './Text';

interface ToastProps extends FlexProps {
  children?: ReactNode;
  icon?: GlyphName;
  /** "error" uses the error colours. */
  type?: string;
}

const looks = {
  default: { ground: colors.brandPrimaryLight, color: 'brandNavy' },
  error: { ground: colors.brandSecondaryLight, color: 'brandSecondary' },
} as const;

export const Toast = ({ children, icon, type = 'default', style, ...rest }: ToastProps) => {
  const { ground, color } = looks[type === 'error' ? 'error' : 'default'];
  const { focusRef, setFocus } = useSetAccessibilityFocus();

  // In a browser a live region announces it; moving the focus would interrupt typing.
  useEffect(() => {
    if (Platform.OS === 'web') return;
    const timer = setTimeout(setFocus, 100);
    return () => clearTimeout(timer);
  }, [setFocus]);

  return (
    <Flex
      role={type === 'error' ? 'alert' : 'status'}
      flexDirection="row"
      alignItems="center"
      justifyContent="center"
      {...rest}
      style={[styles.bubble, style, { backgroundColor: ground }]}
    >
      {icon && <Icon name={icon} size={16} color={color} style={styles.icon} />}
      {typeof children === 'string' ? (
        <Text ref={focusRef} variant="body1Bold" color={color} style={styles.text}>
          {children}
        </Text>
      ) : (
        <View ref={focusRef} accessible style={styles.text}>
          {children}
        </View>
      )}
    </Flex>
  );
};

const styles = StyleSheet.create({
  bubble: {
    maxWidth: '100%',
    borderRadius: 24,
    padding: spacing.standard,
    paddingVertical: spacing.condensed,
    ...defaultTheme.shadows.base,
  },
  icon: { flexShrink: 0, marginRight: spacing.condensed },
  text: { flexShrink: 1 },
});
