import { Animated, Pressable, StyleSheet } from 'react-native';
import { colors } from '#/components/theme';
import { useMotion } from './useMotion';

export interface SwitchProps {
  value?: boolean;
  disabled?: boolean;
  /** Without it the switch is display-only, for rows that handle the press. */
  onValueChange?: (value: boolean) => void;
  'aria-label'?: string;
}

const TRAVEL = 20;

/** A controlled switch. */
export const Switch = ({ value = false, disabled, onValueChange, ...rest }: SwitchProps) => {
  const progress = useMotion(Number(value), { duration: 150, useNativeDriver: false });
  const between = <Range extends number | string>(off: Range, on: Range) =>
    progress.interpolate({ inputRange: [0, 1], outputRange: [off, on] as string[] });

  const drawing = (
    <Animated.View
      style={[
        styles.track,
        { backgroundColor: between(colors.textHomeGrey, colors.brandPrimary) },
        disabled && styles.disabled,
      ]}
    >
      <Animated.View style={[styles.thumb, { transform: [{ translateX: between(0, TRAVEL) }] }]} />
    </Animated.View>
  );

  if (!onValueChange) return drawing;
  return (
    <Pressable
      role="switch"
      aria-checked={value}
      aria-disabled={disabled}
      disabled={disabled}
      onPress={() => onValueChange(!value)}
      style={styles.target}
      {...rest}
    >
      {drawing}
    </Pressable>
  );
};

const styles = StyleSheet.create({
  target: { minWidth: 48, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  track: { width: 48, height: 28, borderRadius: 14, padding: 2 },
  thumb: { width: 24, height: 24, borderRadius: 12, backgroundColor: colors.objectInverse },
  disabled: { opacity: 0.5 },
});
