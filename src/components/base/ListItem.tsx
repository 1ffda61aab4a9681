import type { ReactNode, Ref } from 'react';
import {
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { colors, spacing } from '#/components/theme';
import { Flex } from './Flex';
import { Icon } from './Icon';
import { Spinner } from './Spinner';

export interface ListItemProps extends Omit<PressableProps, 'children' | 'style' | 'accessibilityRole'> {
  children?: ReactNode;
  showBorder?: boolean;
  showChevron?: boolean;
  /** Only dims the chevron: the row stays pressable. */
  disableChevron?: boolean;
  /** Shows a spinner in place of the chevron, while what a press opens is loading. */
  isLoading?: boolean;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<View>;
}

/** A pressable navigation row. */
export const ListItem = ({
  children,
  showBorder = true,
  showChevron = true,
  disableChevron,
  isLoading = false,
  disabled = false,
  style,
  ...rest
}: ListItemProps) => (
  <Pressable
    role="button"
    aria-disabled={disabled}
    disabled={disabled}
    style={({ pressed }) => [
      styles.row,
      showBorder && styles.border,
      (pressed || disabled) && styles.faded,
      style,
    ]}
    {...rest}
  >
    <Flex flexDirection="row" alignItems="center" justifyContent="space-between">
      {children}
      {showChevron && (
        <View style={[styles.chevron, (disableChevron || disabled) && styles.faded]}>
          {isLoading ? <Spinner size={16} /> : <Icon name="chevron-right" size={16} />}
        </View>
      )}
    </Flex>
  </Pressable>
);

const styles = StyleSheet.create({
  row: { width: '100%', paddingVertical: spacing.standard },
  border: { borderBottomWidth: 1, borderColor: colors.objectSubtle },
  chevron: { flexShrink: 0, marginHorizontal: spacing.condensed },
  faded: { opacity: 0.6 },
});
