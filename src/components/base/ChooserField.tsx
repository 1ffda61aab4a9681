import { nativeDriver, useIsLocked } from '@wren/mobile-ui';
import { Animated, Platform, Pressable, StyleSheet, View } from 'react-native';
import { spacing } from '#/components/theme';
import { Icon } from './Icon';
import { Text } from './Text';
import { FieldFrame, type FieldFrameProps } from './TextInput';
import { useMotion } from './useMotion';

export interface ChooserFieldProps extends Omit<FieldFrameProps, 'after' | 'focused'> {
  text?: string;
  placeholder?: string;
  isOpen?: boolean;
  onPress: () => void;
  disabled?: boolean;
  accessibilityLabel?: string;
  /** The value that screen readers announce, if it differs from the field's text. */
  valueText?: string;
  chevronSize?: number;
}

/** A read-only field that opens a picker when pressed. */
export const ChooserField = ({
  text,
  placeholder,
  isOpen = false,
  onPress,
  disabled = false,
  accessibilityLabel,
  valueText = text,
  chevronSize = 24,
  ...frame
}: ChooserFieldProps) => {
  const isLocked = useIsLocked();
  const turn = useMotion(Number(isOpen), {
    from: Number(isOpen),
    duration: 250,
    useNativeDriver: nativeDriver,
  });
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '-180deg'] });

  return (
    <Pressable
      role="spinbutton"
      aria-label={accessibilityLabel}
      aria-valuetext={valueText}
      // In a browser this role doesn't support `aria-expanded`.
      aria-expanded={Platform.OS === 'web' ? undefined : isOpen}
      disabled={disabled || isLocked}
      onPress={onPress}
      style={[styles.field, disabled && styles.disabled]}
    >
      <View aria-hidden>
        <FieldFrame
          {...frame}
          focused={isOpen}
          after={
            <Animated.View style={{ transform: [{ rotate }] }}>
              <Icon name="chevron-down" size={chevronSize} color="objectPrimary" />
            </Animated.View>
          }
        >
          <Text color={text ? 'textPrimary' : 'textSecondary'} style={styles.text}>
            {text || placeholder}
          </Text>
        </FieldFrame>
      </View>
    </Pressable>
  );
};

const styles = StyleSheet.create({
  field: { width: '100%' },
  disabled: { opacity: 0.5 },
  text: { flex: 1, minHeight: 32, paddingHorizontal: spacing.condensed, paddingVertical: spacing.base },
});
