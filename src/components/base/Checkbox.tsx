import { useIsLocked } from '@wren/mobile-ui';
import { type Ref, useEffect } from 'react';
import {
  Animated,
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  type View,
  type ViewStyle,
} from 'react-native';
import { colors, hexToRgba } from '#/components/theme';
import { Icon } from './Icon';
import { useMotion } from './useMotion';

export interface CheckboxProps extends Omit<PressableProps, 'style' | 'children' | 'disabled'> {
  checked?: boolean;
  disabled?: boolean;
  /** Called with the state on mount and on each change; a press calls `onPress`. */
  onValueChange?: (checked: boolean) => void;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<View>;
}

/** A controlled checkbox. Without `onPress` it is display-only, for rows that handle the press. */
export const Checkbox = ({
  checked = false,
  disabled = false,
  onValueChange,
  onPress,
  style,
  ...rest
}: CheckboxProps) => {
  const isLocked = useIsLocked();
  const progress = useMotion(Number(checked), {
    from: Number(checked),
    duration: 250,
    useNativeDriver: false,
  });
  const between = (unchecked: string, whenChecked: string) =>
    progress.interpolate({
      inputRange: [0, 1],
      outputRange: [unchecked, disabled ? colors.brandActionBlueLight : whenChecked],
    });

  useEffect(() => {
    onValueChange?.(checked);
  }, [checked, onValueChange]);

  const check = checked && <Icon name="check" size={18} color="textInverse" />;

  return (
    <Animated.View
      style={[
        styles.mark,
        {
          backgroundColor: between(hexToRgba(colors.brandPrimary, 0), colors.brandPrimary),
          borderColor: between(colors.brandActionBlueLight, colors.brandActionBlue),
        },
        style,
      ]}
    >
      {onPress ? (
        <Pressable
          role="checkbox"
          aria-checked={checked}
          hitSlop={10}
          {...rest}
          onPress={onPress}
          disabled={disabled || isLocked}
          style={styles.target}
        >
          {check}
        </Pressable>
      ) : (
        check
      )}
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  mark: {
    width: 24,
    height: 24,
    borderRadius: 6,
    borderWidth: 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  target: { width: 44, height: 44, margin: -12, alignItems: 'center', justifyContent: 'center' },
});
