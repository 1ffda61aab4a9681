import { getSizeFromToken, getSpaceFromToken, useTheme, WuiButton } from '@wren/mobile-ui';
import { StyleSheet, View } from 'react-native';
import type { Slot } from './slots';

interface SlotGridProps {
  slots: Slot[];
  onPress: (slot: Slot) => void;
}

/** Three times in a row, as wide as the row less a gap for each; on the smallest phones two. */
export const SlotGrid = ({ slots, onPress }: SlotGridProps) => {
  const { size, spacing } = useTheme().theme;
  // Two gaps share what three cells give up; half a gap lies on either side of a cell, outside the grid at its ends.
  const halfGap = (getSpaceFromToken(spacing['space-60']) * 3) / 4;
  const narrowestButton = getSizeFromToken(size['size-480']);

  return (
    <View style={[styles.grid, { marginHorizontal: -halfGap }]}>
      {slots.map(slot => (
        <View
          key={slot.starttime}
          style={[
            styles.cell,
            {
              minWidth: narrowestButton + halfGap,
              paddingHorizontal: halfGap,
              marginBottom: getSpaceFromToken(spacing['space-80']),
            },
          ]}
        >
          <WuiButton
            text={slot.displayStartTime}
            buttonSize="small"
            buttonVariant="secondary"
            onPress={() => onPress(slot)}
          />
        </View>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  cell: { width: '33.33%' },
});
