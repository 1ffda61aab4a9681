import type { ComponentType, ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Checkbox, type CheckboxProps } from '#/components/base';
import { spacing } from '#/components/theme';

type MarkProps = Pick<CheckboxProps, 'checked' | 'disabled' | 'onValueChange'>;

interface FilterItemProps extends MarkProps {
  label: ReactNode;
  onPress?: () => void;
  toggleComponent?: ComponentType<MarkProps> | null;
}

/** A filter option; the whole row is the touch target. */
export const FilterItem = ({
  label,
  checked = false,
  onPress,
  toggleComponent: Mark = Checkbox,
  ...rest
}: FilterItemProps) => (
  <Pressable role="checkbox" aria-checked={checked} onPress={onPress} style={styles.row}>
    <View style={styles.label}>{label}</View>
    {Mark && (
      <View style={styles.mark}>
        <Mark {...rest} checked={checked} />
      </View>
    )}
  </Pressable>
);

const styles = StyleSheet.create({
  row: {
    width: '100%',
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: spacing.condensed,
  },
  label: { maxWidth: '80%' },
  mark: { pointerEvents: 'none' },
});
