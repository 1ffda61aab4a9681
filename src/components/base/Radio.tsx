import { Pressable, StyleSheet, View, type ViewProps } from 'react-native';
import { colors } from '#/components/theme';

interface RadioProps {
  checked?: boolean;
  disabled?: boolean;
  /** Without it the radio is display-only, for rows that handle the press. */
  onPress?: () => void;
  pointerEvents?: ViewProps['pointerEvents'];
  'aria-label'?: string;
}

/** A radio indicator. */
export const Radio = ({ checked = false, disabled, onPress, pointerEvents, ...rest }: RadioProps) => {
  const mark = (
    <View style={[styles.ring, checked && styles.checked, disabled && styles.disabled, { pointerEvents }]}>
      {checked && <View style={styles.dot} />}
    </View>
  );

  if (!onPress) return mark;
  return (
    <Pressable
      role="radio"
      aria-checked={checked}
      aria-disabled={disabled}
      disabled={disabled}
      onPress={onPress}
      style={styles.target}
      {...rest}
    >
      {mark}
    </Pressable>
  );
};

const styles = StyleSheet.create({
  target: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  ring: {
    width: 24,
    height: 24,
    borderRadius: 12,
    borderWidth: 2,
    borderColor: colors.objectSecondary,
    alignItems: 'center',
    justifyContent: 'center',
  },
  checked: { borderColor: colors.brandPrimary },
  dot: { width: 12, height: 12, borderRadius: 6, backgroundColor: colors.brandPrimary },
  disabled: { opacity: 0.5 },
});
