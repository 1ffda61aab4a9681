import type { Ref } from 'react';
import { Pressable, StyleSheet, View, type ViewProps } from 'react-native';
import { chosen } from '#/components/base/chosen';
import { Text } from '#/components/base/Text';
import { colors } from '#/components/theme';

interface Segment<Value> {
  label: string;
  value: Value;
  /** Puts a dot beside the label. */
  isBadge?: boolean;
}

interface SegmentedControlProps<Value> extends ViewProps {
  values?: Segment<Value>[];
  selectedIndex?: number;
  onValueChange?: (value: Value) => void;
  ref?: Ref<View>;
}

/** A single choice among a few side-by-side options. */
export const SegmentedControl = <Value,>({
  values = [],
  selectedIndex,
  onValueChange,
  style,
  ...rest
}: SegmentedControlProps<Value>) => (
  <View {...rest} style={[styles.row, style]}>
    {values.map(({ label, value, isBadge }, at) => (
      <Pressable
        key={at}
        role="button"
        {...chosen(at === selectedIndex)}
        onPress={() => onValueChange?.(value)}
        style={styles.target}
      >
        <View style={[styles.segment, at === selectedIndex ? styles.selected : styles.other]}>
          <Text variant="body1Bold" color="textNavyBlue" numberOfLines={1} style={styles.label}>
            {label}
          </Text>
          {isBadge && <View style={styles.badge} />}
        </View>
      </Pressable>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    borderRadius: 16,
    backgroundColor: colors.brandPrimaryLight,
  },
  // Shares out only the spare width, so that a longer label isn't truncated.
  target: { flexGrow: 1, flexShrink: 1, padding: 4 },
  segment: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    height: 40,
    borderRadius: 12,
    paddingHorizontal: 8,
  },
  selected: { backgroundColor: colors.objectInverse },
  other: { opacity: 0.3 },
  label: { flexShrink: 1 },
  badge: {
    width: 6,
    height: 6,
    borderRadius: 3,
    alignSelf: 'flex-start',
    marginTop: 8,
    backgroundColor: colors.brandPrimary,
  },
});
