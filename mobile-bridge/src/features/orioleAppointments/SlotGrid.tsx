import { getSizeFromToken, getSpaceFromToken, useTheme, WuiButton } from '@wren/mobile-ui';
import { StyleSheet, View } from 'react-native';
import type { Slot } from './slots';

interface SlotGridProps {
  slots: Slot[];
  onPress: (slot: Slot) => void;
}

/** Three slots per row, or two on the smallest phones. */
export const SlotGrid = ({ slots, onPress }: SlotGridProps) => {
  const { size, spacing } = useTheme().theme;
  // Three cells share the width of two gaps. Each cell has half a gap on both sides, which overhangs the grid
  // at its ends.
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
