import { getSizeFromToken, getSpaceFromToken, useTheme, WuiButton } from '@wren/mobile-ui';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Slot } from './slots';

interface SlotGridProps {
  slots: Slot[];
  onPress: (slot: Slot) => void;
}

/** Three slots per row, or two if three buttons at their minimum width don't fit. */
export const SlotGrid = ({ slots, onPress }: SlotGridProps) => {
  const { size, spacing } = useTheme().theme;
  const [width, setWidth] = useState(Number.POSITIVE_INFINITY);
  // Each cell is padded by half a gap; the grid's negative margin cancels that at its edges.
  const halfGap = (getSpaceFromToken(spacing['space-60']) * 3) / 4;
  const fitsThree = width / 3 >= getSizeFromToken(size['size-480']) + halfGap;
  const cell = {
    width: fitsThree ? '33.33%' : '50%',
    paddingHorizontal: halfGap,
    marginBottom: getSpaceFromToken(spacing['space-80']),
  } as const;

  return (
    <View
      style={[styles.grid, { marginHorizontal: -halfGap }]}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
    >
      {slots.map(slot => (
        <View key={slot.starttime} style={cell}>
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

const styles = StyleSheet.create({ grid: { flexDirection: 'row', flexWrap: 'wrap' } });
