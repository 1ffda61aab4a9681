import { useIsLocked } from '@wren/mobile-ui';
import type { ComponentType, ReactNode, Ref } from 'react';
import {
  Animated,
  Pressable,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { colors, hexToRgba, spacing } from '#/components/theme';
import { Radio } from './Radio';
import { Text } from './Text';
import { useMotion } from './useMotion';

interface ToggleButtonProps<Value> {
  checked?: boolean;
  label: ReactNode;
  value?: Value;
  /** Called with the row's value when selected, and without one when deselected. */
  onValueChange?: (value?: Value) => void;
  /** False turns off the row's checked styling. */
  pressable?: boolean;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  ref?: Ref<View>;
}

const border = colors.brandPrimaryLight;

/** Creates a row component with a label and the given indicator; the whole row is the touch target. */
export const createToggleButton = (Mark: ComponentType<{ checked?: boolean }>) => {
  const ToggleButton = <Value,>({
    checked = false,
    label,
    value,
    onValueChange,
    pressable = true,
    style,
    textStyle,
    ref,
  }: ToggleButtonProps<Value>) => {
    const progress = useMotion(Number(checked), {
      from: Number(checked),
      duration: 150,
      useNativeDriver: false,
    });
    const chosenLook = pressable && {
      backgroundColor: progress.interpolate({
        inputRange: [0, 1],
        outputRange: [hexToRgba(border, 0), border],
      }),
      borderColor: progress.interpolate({ inputRange: [0, 1], outputRange: [border, hexToRgba(border, 0)] }),
    };

    return (
      <Pressable
        ref={ref}
        role={Mark === Radio ? 'radio' : 'checkbox'}
        aria-checked={checked}
        disabled={useIsLocked()}
        onPress={() => onValueChange?.(checked ? undefined : value)}
      >
        <Animated.View style={[styles.row, chosenLook, style]}>
          <Text
            color="textPrimary"
            variant={checked ? 'body1Bold' : 'body1'}
            style={[styles.label, textStyle]}
          >
            {label}
          </Text>
          <View style={styles.mark} aria-hidden>
            <Mark checked={checked} />
          </View>
        </Animated.View>
      </Pressable>
    );
  };
  return ToggleButton;
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    borderWidth: 1.5,
    borderColor: border,
    borderRadius: 16,
    paddingHorizontal: spacing.standard,
    paddingVertical: 3 * spacing.base,
  },
  label: { flexShrink: 1 },
  mark: { marginLeft: spacing.condensed, pointerEvents: 'none' },
});
